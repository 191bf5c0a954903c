import { noop } from '@src/common/views';
import { isSignedIn } from '@src/store/account/is-signed-in';
import { useAppStore } from '@src/store/use-app-store';
import { useJoin, useSignIn } from './use-sign-in';

interface GateOptions {
  /** Milliseconds that a modal has to leave before the next thing comes. */
  joinDelay: number;
  /** A shopper who wants a new account is waited for. Else the gate is done with the press. */
  waitForJoin?: boolean;
  /** The sign-in modal names the wishlist as its reason. */
  isForWishlist?: boolean;
}

/** How a shopper has come to the gate's end. Nothing when they turned back. */
export type Entrance = 'was signed in' | 'signed in' | 'joins';

/** Gives the way to what only customers may do: a guest is asked to sign in, or to make an account. */
export function useSignInGate({ joinDelay, waitForJoin = false, isForWishlist = true }: GateOptions) {
  const { getState } = useAppStore();
  const signIn = useSignIn();
  const join = useJoin();
  const pause = () => new Promise((resolve) => setTimeout(resolve, joinDelay));

  const askToSignIn = async (): Promise<Entrance | undefined> => {
    const answer = await signIn.showModal(isForWishlist).catch(noop);
    if (!answer) return undefined;
    await pause();
    return answer.joinNowIsPressed ? askToJoin() : 'signed in';
  };
  const askToJoin = async (): Promise<Entrance | undefined> => {
    const entrance = join
      .showModal()
      .then(async ({ logInIsPressed }) => {
        if (!logInIsPressed) return 'signed in';
        await pause();
        return askToSignIn();
      })
      .catch(() => undefined);
    return waitForJoin ? entrance : 'joins';
  };

  /** Who has said to be new is asked to join first. */
  return async ({ isNew = false } = {}): Promise<Entrance | undefined> => {
    if (await isSignedIn(getState())) return 'was signed in';
    return isNew ? askToJoin() : askToSignIn();
  };
}
