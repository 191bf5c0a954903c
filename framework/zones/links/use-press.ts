import { type LinkingMethods, PageHostContext } from '@framework/zones/page-host';
import { use } from 'react';

export interface Linked {
  /** In place of those of the page. */
  linkingMethods?: LinkingMethods;
}

export interface LinkTarget extends Linked {
  href?: string;
  /** Such a link leads nowhere: the app has no tabs to open. */
  openInNewTab?: boolean;
}

function useLinkingMethods({ linkingMethods }: Linked): LinkingMethods {
  const host = use(PageHostContext);
  return linkingMethods ?? host.linkingMethods ?? {};
}

type Press = (() => void) | undefined;

/** Opens the link, if there is one and somebody to follow it. */
export function useLinkPress({ href, openInNewTab, ...linked }: LinkTarget): Press {
  const { handleDeepLink } = useLinkingMethods(linked);
  if (!handleDeepLink || !href || openInNewTab) return undefined;
  return () => handleDeepLink({ url: href });
}

/** Leaves the page, if somebody can. */
export function useBackPress(linked: Linked): Press {
  const { handleBackPress } = useLinkingMethods(linked);
  return handleBackPress && (() => handleBackPress());
}
