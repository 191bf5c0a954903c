/*
 * Leads through three steps: signing in, asking for a reset link, and the message that it was
 * sent. The step and the address are held together in one state, and goTo replaces both at once. A
 * table gives title, way back and content for each step, of which only the current one is mounted,
 * so the entries of a form are lost when its step is left, except for the address carried in the
 * state.
 */
import { keys, TLi18n } from '@src/i18n';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useState } from 'react';
import { ResetPasswordEnterEmail } from './ResetPasswordEnterEmail';
import { ResetPasswordGetMessage } from './ResetPasswordGetMessage';
import { SignInComponent } from './SignInComponent';

const { resetPasswordSection, signInSection } = keys;

export enum SignInSteps {
  SignIn,
  ResetPasswordEnterEmail,
  ResetPasswordGetMessage,
}

interface SignInStepperProps {
  isWishList?: boolean;
  /** Only a modal has it, and with it a header and a way to cancel. */
  closeModal?: () => void;
  onJoinNowPress: () => void;
  onLoginSuccess?: () => void;
}

/** Signs a customer in, or has a link sent to who has forgotten the password. */
export function SignInStepper({
  isWishList = false,
  closeModal,
  onJoinNowPress,
  onLoginSuccess,
}: SignInStepperProps) {
  // goTo compares this object by identity, so each move must make a new one. If the customer sends
  // the address and goes back before the answer, onSent still holds the old object, finds another
  // in its place and changes nothing, even if they have returned to the same step.
  const [place, setPlace] = useState({ currentStep: SignInSteps.SignIn, userEmail: '' });
  const { currentStep, userEmail } = place;
  /** An answer that comes when the shopper has gone elsewhere leaves them there. */
  const goTo = (step: SignInSteps, email = userEmail) =>
    setPlace((latest) => (latest === place ? { currentStep: step, userEmail: email } : latest));

  const steps = {
    [SignInSteps.SignIn]: {
      title: isWishList ? signInSection.loginForWishlist : signInSection.logIn,
      goBack: undefined,
      content: (
        <SignInComponent
          onLoginSuccess={onLoginSuccess}
          onForgotPassword={() => goTo(SignInSteps.ResetPasswordEnterEmail)}
          onJoinNowPress={onJoinNowPress}
          onCancel={closeModal}
        />
      ),
    },
    [SignInSteps.ResetPasswordEnterEmail]: {
      title: resetPasswordSection.resetPassword,
      goBack: () => goTo(SignInSteps.SignIn),
      content: (
        <ResetPasswordEnterEmail
          userEmail={userEmail}
          onSent={(email) => goTo(SignInSteps.ResetPasswordGetMessage, email)}
        />
      ),
    },
    [SignInSteps.ResetPasswordGetMessage]: {
      title: resetPasswordSection.resetPassword,
      // Keeps the address, which then fills the field of the step before.
      goBack: () => goTo(SignInSteps.ResetPasswordEnterEmail),
      content: (
        <ResetPasswordGetMessage userEmail={userEmail} onBackToSignIn={() => goTo(SignInSteps.SignIn, '')} />
      ),
    },
  };
  // Without closeModal there is no header, and so neither title nor the way back is drawn.
  const { title, goBack, content } = steps[currentStep];
  return (
    <ScreenWrapper
      needInSafeArea
      scroll
      fixedComponentTop={
        closeModal && <ModalHeader title={TLi18n.string(title)} onBack={goBack} onClose={closeModal} />
      }
    >
      {content}
    </ScreenWrapper>
  );
}
