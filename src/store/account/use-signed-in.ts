import { useAnswer } from '@framework/use-answer';
import type { AppStoreState } from '@src/store/reducers';
import { useSelector } from 'react-redux';
import { askSession } from './is-signed-in';

/** Whether the shopper is a customer, for what is drawn for the one or the other. Nothing until that is known. */
export function useSignedIn() {
  const account = useSelector((state: AppStoreState) => state.account);
  const { value: isSignedIn, ...question } = useAnswer(() => askSession({ account }), [account]);
  return { isSignedIn, ...question };
}
