/*
 * Runs the banners against a sandbox server with a real content provider, from the request to the
 * drawn picture and its press. Linking and console.warn are spied on, as they are where a press or
 * a failed request ends up. Tests either take the sandbox's own content through Shelf or put
 * instances of their own into a slot with showStacked.
 */
import type { ContentInstance } from '@framework/content-management';
import { startSandbox } from '@sandbox/in-tests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import type { CMSBannerProps } from './CMSBanner';

const sandbox = startSandbox();
const open = jest.spyOn(Linking, 'openURL');
const warn = jest.spyOn(console, 'warn');

beforeEach(() => {
  // By default a link opens. This also undoes the rejection that one of the tests sets.
  open.mockReset().mockResolvedValue();
  warn.mockReset();
});

async function load() {
  // The addresses of the services are read when their modules load.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  // Loaded here and not at the top, where the address would not be set yet. The import from
  // CMSBanner above is of a type alone and loads nothing.
  const { CoreContentManagementSystemProvider } = await import('@framework/content-management');
  const { CMSBannerStacked } = await import('./CMSBannerStacked');
  const { Shelf } = await import('./Shelf');
  const provider = new CoreContentManagementSystemProvider({ propertyId: 1, environment: 4 });
  return { CMSBannerStacked, Shelf, provider };
}

/** Shows banners of the test's own. */
async function showStacked(props: CMSBannerProps, ...instances: ContentInstance[]) {
  const { CMSBannerStacked, provider } = await load();
  // The body is nested by group and then by slot, so both names have to match those asked for
  // below.
  await sandbox.fault({ match: 'cms', status: 200, body: { home: { Top: { instances } } } });
  const slot = { cmsProviderGroup: 'home', cmsProviderSlot: 'Top' };
  await render(<CMSBannerStacked {...props} {...slot} cmsProviderManagementConfig={provider} />);
}

const picture = { path: 'https://shop.example/banner.jpg', width: 500, height: 300 };

test('a shelf asks once for the banners above and below it, and a press opens their links', async () => {
  const { Shelf, provider } = await load();
  await render(
    <Shelf provider={provider} group="home">
      <Text>Tights</Text>
    </Shelf>,
  );
  const halo = await screen.findByLabelText('Halo: our softest cloth');
  expect(await screen.findByLabelText('Drift: for slow mornings')).toBeOnTheScreen();
  expect(screen.getByText('Tights')).toBeOnTheScreen();
  // Two carousels, but one request, because they share the provider.
  expect(await sandbox.requests()).toHaveLength(1);
  await fireEvent.press(halo);
  expect(open.mock.calls).toEqual([['solvane://shop/pindex/collection-halo']]);
});

// The height follows the picture's own form: 400 * 300 / 500 = 240, and 100 * 300 / 500 = 60. A
// width of 0 counts as left out, and a picture without a height becomes a square of the banner's
// width. A height of 0 is kept, since only a missing one is worked out.
test.each<[CMSBannerProps, Partial<typeof picture>, width: number, height: number]>([
  [{}, picture, 400, 240],
  [{ imageWidth: 0 }, { ...picture, height: undefined }, 400, 400],
  [{ imageWidth: 100 }, picture, 100, 60],
  [{ imageHeight: 0 }, picture, 400, 0],
])('with %j a picture of %j is %d by %d', async (props, size, width, height) => {
  await showStacked(props, { Title: 'Sale', Image: { ...picture, ...size } });
  const image = await screen.findByLabelText('Sale');
  // The view around the image listens for the layout. Before this event the banner's width is 0.
  await fireEvent(image.parent ?? image, 'layout', { nativeEvent: { layout: { width: 400 } } });
  expect(screen.getByLabelText('Sale')).toHaveStyle({ width, height });
});

test('a banner can be handled by its screen, and is told when its link leads nowhere', async () => {
  const sale = { Title: 'Sale', Link: 'solvane://sale', Image: picture };
  const onPress = jest.fn();
  // Only the first has a link, so the search by role finds exactly one. The third has no picture
  // and is not drawn at all.
  await showStacked({ onPress }, sale, { Title: 'No link', Image: picture }, { Title: 'No picture' });
  await fireEvent.press(await screen.findByRole('link'));
  expect(onPress.mock.calls).toEqual([[sale]]);
  expect(open).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('No picture')).toBeNull();

  open.mockRejectedValue(new Error('No app for it'));
  // The first banner has to go, or the search for a single link could meet the old one.
  await screen.unmount();
  await showStacked({}, sale);
  await fireEvent.press(await screen.findByRole('link'));
  await waitFor(() => expect(warn).toHaveBeenCalledWith('Unable to open link', 'solvane://sale'));
});

test('a slot that can not be had leaves its place empty, and a warning', async () => {
  const { Shelf, provider } = await load();
  await sandbox.fault({ match: 'cms', status: 500, times: 2 });
  await render(<Shelf provider={provider} group="home" />);
  // The text ends in a comma and a space because no identifier is given, and join writes undefined
  // as nothing.
  const warning = 'Error fetching content for slot home, Banner-Top, ';
  await waitFor(() => expect(warn).toHaveBeenCalledWith(warning, expect.anything()));
  expect(screen.queryByRole('link')).toBeNull();
});
