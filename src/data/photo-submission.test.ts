import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

const open = async () => {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  return import('./photo-submission');
};

const image = (id: string) => ({ type: 'image', curalateMediaId: id });

test.each([
  [{ images: [{ id: 'a' }], errors: ['too small'] }, [image('a')]],
  [{ images: [], errors: ['too small', 'too dark'] }, undefined],
  [undefined, undefined],
])('of two photos with the answer %j, the service gets to look at %j', async (data, submitted) => {
  jest.spyOn(console, 'log').mockReturnValue();
  const { postCuralateImages } = await open();
  await sandbox.fault({ match: 'POST .*/upload/sandbox$', status: 200, body: { data } });
  const media = ['file:///a.jpg', 'file:///b.jpg'].map((url) => ({ url, caption: 'Hi', local: true }));
  const contributor = { displayName: 'Ada', emailAddress: 'ada@solvane.example', emailOptIn: true };
  const isSent = await postCuralateImages({ media, ...contributor }).then(
    () => true,
    () => false,
  );
  expect(isSent).toBe(submitted !== undefined);
  const submission = (await sandbox.requests()).find(({ path }) => path.endsWith('/submit'));
  expect((submission?.body as { media?: object[] })?.media).toEqual(submitted);
});
