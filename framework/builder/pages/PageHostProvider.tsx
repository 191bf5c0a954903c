import { withOutsideLinks } from '@framework/builder/outside-links';
import { checkPageScript } from '@framework/builder/scripts/signature';
import { useActionCreator } from '@framework/cellary';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { RouterBack, RouterOpen } from '@framework/zones/actions';
import { PageHostContext } from '@framework/zones/page-host';
import { type ReactNode, useMemo } from 'react';

interface PageHostProviderProps {
  dataSources: DataSourceTable;
  children?: ReactNode;
}

/** Lets the links of a published screen open others, and its components read its data. */
export function PageHostProvider({ dataSources, children }: PageHostProviderProps) {
  const open = useActionCreator(RouterOpen);
  const goBack = useActionCreator(RouterBack);
  const host = useMemo(
    () => ({
      dataSources,
      checkScript: checkPageScript,
      linkingMethods: {
        handleDeepLink: withOutsideLinks(({ url }) => open(url)),
        handleBackPress: () => goBack(),
      },
    }),
    [dataSources, open, goBack],
  );
  return <PageHostContext value={host}>{children}</PageHostContext>;
}
