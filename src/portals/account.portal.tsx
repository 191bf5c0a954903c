/*
 * Shows the account screen to customers and guests alike, and reports it under a different name
 * for each.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { AccountScreen as Account } from '@src/screens/account/AccountScreen';
import { accountSelectors } from '@src/store/account/selectors';
import { useSelector } from 'react-redux';
import { PortalFrame } from './PortalFrame';

const { screen, screenGuest } = screenLabels.account;

export function AccountScreen() {
  const isLoggedIn = useSelector(accountSelectors.isLoggedIn);
  // Follows the store, so signing in while the screen is open changes the name.
  const screenName = isLoggedIn ? screen : screenGuest;
  return (
    <PortalFrame screenName={screenName}>
      <Account />
    </PortalFrame>
  );
}
