import { wishlistPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useOpen } from '@src/widgets/frame/use-open';
import { JoinComponent } from '@src/widgets/sign-in/JoinComponent';
import { useSignIn } from '@src/widgets/sign-in/use-sign-in';

interface JoinScreenProps {
  /** Where the new customer goes on, in place of Home. */
  successRedirectToWishList: boolean;
}

/** The create-account form as a screen of its own. */
export function JoinScreen({ successRedirectToWishList }: JoinScreenProps) {
  const open = useOpen();
  const { showModal } = useSignIn();
  const goOn = () => open(successRedirectToWishList ? wishlistPaths.root : '/');
  const signIn = useOneAtATime(async () => {
    const answer = await showModal().catch(noop);
    // Who wants a new account after all is at the right place.
    if (answer?.joinNowIsPressed === false) await goOn();
  });
  return (
    <ScreenWrapper needInSafeArea scroll>
      <JoinComponent onAccountCreationSuccess={goOn} onLogInPress={signIn} />
    </ScreenWrapper>
  );
}
