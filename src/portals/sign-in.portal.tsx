import { useRouteData } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { SignInContainer } from '@src/screens/sign-in/SignInContainer';

const screenName = screenLabels.account.signIn;

export function SignInScreen() {
  const { successRedirectToWishList } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <SignInContainer successRedirectToWishList={successRedirectToWishList === true} />
    </TouchBoundary>
  );
}
