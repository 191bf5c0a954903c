import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { createContext } from 'react';

/** Where the presses on a page lead. */
export interface LinkingMethods {
  handleDeepLink?: (link: { url: string }) => void;
  handleBackPress?: () => void;
  handleNavigateToPost?: (post: never) => void;
}

/** What shows a page, as the page's parts see it. */
export interface PageHost {
  linkingMethods?: LinkingMethods;
  dataSources?: DataSourceTable;
  /** Rejects a script for the web page at an address unless it may run there. Without it, none may. */
  checkScript?: (script: string, page: string) => Promise<void>;
}

export const PageHostContext = createContext<PageHost>({});
