/*
 * Follows anchors through the life of a page: parts register by their nativeID, and a lookup finds
 * them only while they are mounted under that name.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { AnchorProvider } from './AnchorProvider';
import { useAnchorRef, useAnchorService } from './use-anchors';

test('a part can be found by its name while it is there', async () => {
  let find: ReturnType<typeof useAnchorService>['retriveFromCache'] = () => undefined;
  const Finder = () => {
    // Handed out of the render, so that the test can look names up between renders.
    find = useAnchorService().retriveFromCache;
    return null;
  };
  const Part = ({ name }: { name?: string }) => <View nativeID={name} ref={useAnchorRef(name)} />;
  const page = (first?: string, second?: string) => (
    <AnchorProvider rootRef={{ current: null }}>
      <Finder />
      <Part name={first} />
      {second && <Part name={second} />}
    </AnchorProvider>
  );
  await render(page('sizes', 'care'));
  expect([find('sizes')?.current, find('care')?.current]).toEqual([expect.anything(), expect.anything()]);
  // The first part stays mounted and changes its name, the second goes away; both old names must
  // be gone.
  await screen.rerender(page('colours'));
  expect([find('sizes'), find('care')]).toEqual([undefined, undefined]);
  expect(find('colours')?.current).toEqual(expect.anything());
});
