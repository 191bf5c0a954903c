import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AccountScreen as Account } from '@src/screens/account/AccountScreen';
import { accountSelectors } from '@src/store/account/selectors';
import { useSelector } from 'react-redux';

const { screen, screenGuest } = screenLabels.account;

export function AccountScreen() {
  const isLoggedIn = useSelector(accountSelectors.isLoggedIn);
  const screenName = isLoggedIn ? screen : screenGuest;
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <Account />
    </TouchBoundary>
  );
}
