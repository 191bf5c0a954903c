import { useVisitKey } from '@framework/commerce/customer-changes';
import { useAnswer } from '@framework/use-answer';
import { useAppStore } from '@src/store/use-app-store';
import { useSelector } from 'react-redux';
import { askSession } from './is-signed-in';
import { isAccountKnown } from './selectors';
import { fetchAccount } from './thunks';

/**
 * Reads the record of a customer whom the store doesn't know yet: the launch tasks come to it late, or never. Tells
 * whether that has failed, which the store forgets as soon as another part of the account has come.
 */
export function useKnownAccount() {
  const { dispatch, getState } = useAppStore();
  const isKnown = useSelector(isAccountKnown);
  const visit = useVisitKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store stays the same
  return useAnswer(async () => {
    if (isKnown || !(await askSession(getState()))) return;
    if (!(await fetchAccount(dispatch))) throw new Error('The record has not come');
  }, [isKnown, visit]);
}
