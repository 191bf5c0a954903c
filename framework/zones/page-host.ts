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
}

export const PageHostContext = createContext<PageHost>({});
