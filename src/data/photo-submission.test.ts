/*
 * Submits photos to a sandbox server whose answer to the upload is replaced in each test. The
 * outcome is read from the requests that the sandbox has recorded and from console.log, where
 * refusals and failures end up.
 */
import { startSandbox } from '@sandbox/in-tests';
import { Asset } from 'expo-media-library';

const sandbox = startSandbox();

const open = async () => {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  return import('./photo-submission');
};

const photosOf = (...names: string[]) =>
  names.map((name) => ({ url: `ph:///${name}`, caption: 'Hi', local: true }));
const contributor = { displayName: 'Ada', emailAddress: 'ada@solvane.example', emailOptIn: true };

const image = (id: string) => ({ type: 'image', curalateMediaId: id });

// Refusals count whether they stand beside the data or within it. In the first two cases only one
// of two photos has got an id, and that one is still submitted; without an id there is no
// submission at all.
test.each([
  [{ data: { images: [{ id: 'a' }] }, errors: ['too small'] }, [image('a')], ['too small']],
  [{ data: { images: [{ id: 'a' }], errors: ['too small'] } }, [image('a')], ['too small']],
  [{ data: { images: [] }, errors: ['too small', 'too dark'] }, undefined, ['too small', 'too dark']],
  [{}, undefined, []],
])('of two photos with the answer %j, the service gets to look at %j', async (body, submitted, refusals) => {
  const log = jest.spyOn(console, 'log').mockClear().mockReturnValue();
  const { postCuralateImages } = await open();
  await sandbox.fault({ match: 'POST .*/upload/sandbox$', status: 200, body });
  // A rejection becomes false here, so that the requests and the log can still be looked at after
  // it.
  const isSent = await postCuralateImages({ media: photosOf('a', 'b'), ...contributor }).then(
    () => true,
    () => false,
  );
  expect(isSent).toBe(submitted !== undefined);
  const submission = (await sandbox.requests()).find(({ path }) => path.endsWith('/submit'));
  expect((submission?.body as { media?: object[] })?.media).toEqual(submitted);
  expect(log.mock.calls.flat()).toEqual(refusals);
});

test('a photo that the cloud cannot deliver is missing alone', async () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const { postCuralateImages } = await open();
  await sandbox.fault({
    match: 'POST .*/upload/sandbox$',
    status: 200,
    body: { data: { images: [{ id: 'b' }] } },
  });
  const failure = new Error('No network');
  // The first call alone is rejected, which is the one for photo a.
  jest.spyOn(Asset.prototype, 'getUri').mockRejectedValueOnce(failure);
  await postCuralateImages({ media: photosOf('a', 'b'), ...contributor });
  const [upload] = await sandbox.requests();
  expect(Object.keys(upload?.body as object)).toEqual(['b']);
  expect(log).toHaveBeenCalledWith(failure);
});
