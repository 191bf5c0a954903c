/*
 * Runs the product wall against the product service of a sandbox, while spies stand in for the
 * system's links and alerts. It checks which products are shown and in what order, and what a
 * press on one does when its link opens, can't be handled, or fails.
 */
import { startSandbox } from '@sandbox/in-tests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { GridWallBlock } from './GridWallBlock';

const sandbox = startSandbox();
const canOpen = jest.spyOn(Linking, 'canOpenURL');
const open = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert');

// Clearing the mocks forgets their calls but not their answers, so the usual ones are set anew for
// each test. The warnings about products left out are kept quiet.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  canOpen.mockResolvedValue(true);
  open.mockResolvedValue();
});

/** A product without pictures and an unknown one stand between the two that can be shown. */
async function showWall(onBack?: () => void) {
  const items = ['SB101_SGE', 'TK207_ESP', 'none', 'LG401_SGE'].map((productId) => ({ productId }));
  await render(
    <GridWallBlock
      baseUrl={`${sandbox.url}/product-service`}
      items={items}
      deepLinkUrl="solvane://shop/product/"
      onBack={onBack}
    />,
  );
  // The products arrive all at once, so when the first price is there the other is too.
  await screen.findByText('$69.99');
}

test('the products that can be had stand in their order, and open by their ids', async () => {
  // The check inside the handler proves the order: the screen must close before the link is
  // opened.
  const onBack = jest.fn(() => expect(open).not.toHaveBeenCalled());
  await showWall(onBack);
  expect(screen.getAllByText(/\$/).map((price) => price.children[0])).toEqual(['$69.99', '$109.99']);
  await userEvent.press(screen.getByText('$109.99'));
  await waitFor(() => expect(open.mock.calls).toEqual([['solvane://shop/product/LG401_SGE']]));
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('a link that leads nowhere is told, and the screen stays', async () => {
  const onBack = jest.fn();
  await showWall(onBack);
  // The first press gets the refusal and the second the error; each answer is used up by one
  // press.
  canOpen.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('Not now'));
  for (const text of ["can't handle url solvane://shop/product/SB101_SGE", 'Not now']) {
    await userEvent.press(screen.getByText('$69.99'));
    await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe(`An error occurred: ${text}`));
  }
  expect(onBack).not.toHaveBeenCalled();
});
