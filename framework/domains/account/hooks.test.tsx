/*
 * Checks that showing a record loads it once. A small component prints what the hooks know, and
 * the recorded actions tell which fetches were sent.
 */
import { Store, StoreProvider } from '@framework/cellary';
import { startDomains } from '@framework/domains/in-tests';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useAccountAddressesInstance, useAccountDomainInstance, useAccountInstance } from '.';

const domains = startDomains();

function Known({ instanceId }: { instanceId?: string }) {
  const { data, status } = useAccountInstance(instanceId);
  const addresses = useAccountAddressesInstance(instanceId);
  const instance = useAccountDomainInstance({ instanceId });
  // Missing parts are printed as none, while a length of 0 stays 0, since ?? replaces only null
  // and undefined.
  const known = [
    instance?.implementationName,
    status,
    data?.firstName,
    addresses.status,
    addresses.data.length,
  ];
  return <Text>{known.map((part) => part ?? 'none').join(', ')}</Text>;
}

test('the first who shows a record has it loaded, and later ones take it as it is', async () => {
  const { store, shop, actions } = await domains.openStore();
  await shop.login('ada@solvane.example', 'Solvane!23');
  const draw = (instanceId?: string, shown: Store<unknown> = store) =>
    render(
      <StoreProvider store={shown}>
        <Known instanceId={instanceId} />
      </StoreProvider>,
    );
  // Keeps the fetch commands themselves and leaves out actions with a subtype.
  const commands = () =>
    actions.flatMap(({ actionKey, subtype }) =>
      /^account:.*fetch/.test(actionKey) && !subtype ? actionKey : [],
    );

  // A store without account state has no instance to ask, so both hooks report a failure and no
  // command goes out.
  await draw(undefined, new Store({}));
  expect(screen.getByText('none, failure, none, failure, 0')).toBeOnTheScreen();
  await draw('');
  expect(screen.getByText('none, failure, none, failure, 0')).toBeOnTheScreen();
  expect(commands()).toEqual([]);

  await draw();
  await screen.findByText('shop, success, Ada, success, 2');
  // The second drawing finds the records loaded, so the list below still holds one fetch for each
  // record.
  await draw();
  expect(screen.getByText('shop, success, Ada, success, 2')).toBeOnTheScreen();
  expect(commands()).toEqual(['account:instance:account:fetch', 'account:instance:addresss:fetchMany']);
});
