import { isPattern } from '@framework/app-shell/router/match';
import type { Props } from '@platform/navigation';

/** A page as the service sends it. */
export interface PublishedPage {
  pageId: string;
  title?: string;
  path?: string;
  /** The text of its layout. */
  content?: string;
}

interface PageContent {
  props?: Props;
  [field: string]: unknown;
}

export interface PageRoute {
  pageId: string;
  title?: string;
  content?: PageContent;
  /** The parameters of its path that the page is made for, and the value of each. */
  dataInputs: string[];
  defaultInputs: unknown[];
}

function parseContent({ pageId, content }: PublishedPage): PageContent | undefined {
  try {
    return content ? JSON.parse(content) : undefined;
  } catch (error) {
    console.error(`The content of page ${pageId} can't be read`, error);
    return undefined;
  }
}

const listOf = (value: unknown) => (Array.isArray(value) ? value : []);

export function toPageRoute(page: PublishedPage): PageRoute {
  const content = parseContent(page);
  const { dataInputs, defaultInputs } = content?.props ?? {};
  return {
    pageId: page.pageId,
    title: page.title,
    content,
    dataInputs: listOf(dataInputs),
    defaultInputs: listOf(defaultInputs),
  };
}

/** Leaves out the paths that can't be matched: each link would fail at them. */
export function withUsablePaths<Route>(routes: Record<string, Route>): Record<string, Route> {
  const usable = Object.entries(routes).filter(([path]) => {
    const isUsable = isPattern(path);
    if (!isUsable) console.warn(`No link can lead to the path ${path}`);
    return isUsable;
  });
  return Object.fromEntries(usable);
}

/** Whether a page whose path has matched is the one for these parameters. */
export function isPageFor({ dataInputs, defaultInputs }: PageRoute, params: Record<string, string>): boolean {
  if (Object.keys(params).length === 0) return true;
  return (
    defaultInputs.length > 0 &&
    defaultInputs.length === dataInputs.length &&
    dataInputs.every((name, index) => params[name] === String(defaultInputs[index]))
  );
}
