/*
 * Mounts the account deletion screen in a PortalFrame, which reports the view and labels its
 * touches.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { AccountDelete } from '@src/screens/personal-details/AccountDelete';
import { PortalFrame } from './PortalFrame';

export function AccountDeleteScreen() {
  return (
    <PortalFrame screenName={screenLabels.account.delete}>
      <AccountDelete />
    </PortalFrame>
  );
}
