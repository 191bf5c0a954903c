import { useRouteData } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { JoinScreen } from '@src/screens/sign-in/JoinScreen';

const screenName = screenLabels.account.join;

export function Join() {
  const { successRedirectToWishList } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <JoinScreen successRedirectToWishList={successRedirectToWishList === true} />
    </TouchBoundary>
  );
}
