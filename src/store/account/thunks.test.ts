import { inspect } from 'node:util';
import { checkLoggedIn, getLoggedInName } from '../../common/device-entries';
import { getEmailPassword } from '../../data/credentials';
import { TesselService } from '../../data/tessel-service';
import { cartSelectors } from '../cart/selectors';
import { startStore } from '../in-tests';
import { accountSelectors, getCustomerId, getOrders, itemLatestOrder } from './selectors';

const { sandbox, dispatch, select } = startStore();
const ada = 'ada@solvane.example';
const password = 'Solvane!23';

const account = () => import('./thunks');

const signIn = async () => (await account()).login(dispatch, ada, password);

test('a sign-in brings the customer, their bag and all that is theirs', async () => {
  const { addToCart } = await import('../cart/thunks');
  await addToCart(dispatch, 'LG402_INK_S');
  await signIn();
  expect(select(accountSelectors.value)).toMatchObject({ email: ada, firstName: 'Ada' });
  expect(select(accountSelectors.addresses)).toHaveLength(2);
  expect(select(accountSelectors.savedPayments)).toHaveLength(1);
  expect(select(cartSelectors.itemCount)).toBe(1);
  expect(select(getOrders).map(({ orderId }) => orderId)).toEqual(['SV00001234', 'SV00001187']);
  expect([await checkLoggedIn(), await getLoggedInName()]).toEqual([true, 'Ada']);
  expect(TesselService.userAttributes).toMatchObject({ 'Login Status': 'Logged In' });
});
