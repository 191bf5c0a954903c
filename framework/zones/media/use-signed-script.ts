import { PageHostContext } from '@framework/zones/page-host';
import { use, useEffect, useState } from 'react';

const refuseAll = async () => {
  throw new Error('Nobody here checks scripts');
};

/**
 * What a document wants to run in a web page: nothing until it is known whether it may, and an empty text if it may not.
 * In the storefront's pages it has the shopper's session in reach, in a browser even the whole app.
 */
export function useSignedScript(wanted: string, page: string): string | undefined {
  const { checkScript = refuseAll } = use(PageHostContext);
  const [checked, setChecked] = useState({ wanted: '', script: '' });
  useEffect(() => {
    if (!wanted) return;
    let isCurrent = true;
    const finish = (script: string) => {
      if (isCurrent) setChecked({ wanted, script });
    };
    checkScript(wanted, page).then(
      () => finish(wanted),
      (error) => {
        console.warn('A web page goes without its script', error);
        finish('');
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [wanted, page, checkScript]);
  if (!wanted) return '';
  return checked.wanted === wanted ? checked.script : undefined;
}
