import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { SignInContainer } from '@src/screens/sign-in/SignInContainer';
import { PortalFrame } from './PortalFrame';

export function SignInScreen() {
  const { successRedirectToWishList } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.account.signIn}>
      <SignInContainer successRedirectToWishList={successRedirectToWishList === true} />
    </PortalFrame>
  );
}
