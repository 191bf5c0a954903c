import { useAnswer } from '@framework/use-answer';
import { PageHostContext } from '@framework/zones/page-host';
import { use } from 'react';

const refuseAll = async () => {
  throw new Error('Nobody here checks scripts');
};

/**
 * What a document wants to run in a web page: nothing until it is known whether it may, and an empty text if it may not.
 * In the storefront's pages it has the shopper's session in reach, in a browser even the whole app.
 */
export function useSignedScript(wanted: string, page: string): string | undefined {
  const { checkScript = refuseAll } = use(PageHostContext);
  const { value: checked } = useAnswer(() => {
    if (!wanted) return undefined;
    return checkScript(wanted, page).then(
      () => ({ wanted, script: wanted }),
      (error) => {
        console.warn('A web page goes without its script', error);
        return { wanted, script: '' };
      },
    );
  }, [wanted, page, checkScript]);
  if (!wanted) return '';
  return checked?.wanted === wanted ? checked.script : undefined;
}
