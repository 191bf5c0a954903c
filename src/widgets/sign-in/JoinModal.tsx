/*
 * Shows the form for a new account as a modal under a fixed header. Closing it rejects, while both
 * callbacks of JoinComponent resolve it.
 */
import { makeModal } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { JoinComponent } from './JoinComponent';

/**
 * One field is set at a time: loggedIn after a sign-in, logInIsPressed when the shopper has to
 * sign in themselves.
 */
export interface JoinModalResult {
  loggedIn?: boolean;
  /** The shopper has an account already. */
  logInIsPressed?: boolean;
}

export const JoinModal = makeModal<object, JoinModalResult>(({ resolve, reject }) => (
  <ScreenWrapper
    needInSafeArea
    scroll
    fixedComponentTop={
      <ModalHeader title={TLi18n.string(keys.joinNowForm.header)} onClose={() => reject()} />
    }
  >
    <JoinComponent
      onAccountCreationSuccess={() => resolve({ loggedIn: true })}
      onLogInPress={() => resolve({ logInIsPressed: true })}
    />
  </ScreenWrapper>
));
