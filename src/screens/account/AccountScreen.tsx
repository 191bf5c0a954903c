import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { AccountHome } from './AccountHome';
import { GuestLanding } from './GuestLanding';

/** The first screen of the Account tab. */
export const AccountScreen = () => (
  <ForCustomer guest={<GuestLanding />}>
    <AccountHome />
  </ForCustomer>
);
