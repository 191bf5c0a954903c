import { type LinkingMethods, PageHostContext } from '@framework/zones/page-host';
import { use } from 'react';

export interface Linked {
  /** In place of those of the page. */
  linkingMethods?: LinkingMethods;
}

export interface LinkTarget extends Linked {
  href?: string;
  /** Only for pages of the web. The app has no tabs to open. */
  openInNewTab?: boolean;
}

function useLinkingMethods({ linkingMethods }: Linked): LinkingMethods {
  const host = use(PageHostContext);
  return linkingMethods ?? host.linkingMethods ?? {};
}

type Press = (() => void) | undefined;

/** Opens the link. Nothing, where there is none or nobody to follow it. */
export function useLinkPress({ href, openInNewTab, ...linked }: LinkTarget): Press {
  const { handleDeepLink } = useLinkingMethods(linked);
  return href && !openInNewTab ? handleDeepLink && (() => handleDeepLink({ url: href })) : undefined;
}

/** Leaves the page. Nothing, where nobody can. */
export function useBackPress(linked: Linked): Press {
  const { handleBackPress } = useLinkingMethods(linked);
  return handleBackPress && (() => handleBackPress());
}
