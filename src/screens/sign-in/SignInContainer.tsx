import { wishlistPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOpen } from '@src/widgets/frame/use-open';
import { SignInStepper } from '@src/widgets/sign-in/SignInStepper';
import { useJoin } from '@src/widgets/sign-in/use-sign-in';

interface SignInContainerProps {
  /** Where a customer goes on. Without it, the screen stays. */
  successRedirectToWishList: boolean;
}

/** The sign-in as a screen of its own. */
export function SignInContainer({ successRedirectToWishList }: SignInContainerProps) {
  const open = useOpen();
  const { showModal } = useJoin();
  const join = useOneAtATime(async () => {
    const answer = await showModal().catch(noop);
    if (answer) await open('/');
  });
  return (
    <SignInStepper
      onJoinNowPress={join}
      onLoginSuccess={() => successRedirectToWishList && open(wishlistPaths.root)}
    />
  );
}
