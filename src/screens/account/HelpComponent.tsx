import { AccountMenu } from './AccountMenu';
import { helpItems } from './menu-items';

/** The retailer's answers to what shoppers ask. */
export const HelpComponent = () => <AccountMenu items={helpItems} />;
