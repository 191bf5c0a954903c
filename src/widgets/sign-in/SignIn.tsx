import { makeModal } from '@framework/app-shell/modals';
import { SignInStepper } from './SignInStepper';

export interface SignInModalResult {
  /** The shopper wants a new account instead. */
  joinNowIsPressed: boolean;
}

interface SignInProps {
  /** The title names the wishlist as the reason. */
  isWishList: boolean;
}

export const SignIn = makeModal<SignInProps, SignInModalResult>(({ isWishList, resolve, reject }) => (
  <SignInStepper
    isWishList={isWishList}
    closeModal={() => reject()}
    onJoinNowPress={() => resolve({ joinNowIsPressed: true })}
    onLoginSuccess={() => resolve({ joinNowIsPressed: false })}
  />
));
