import { Share } from 'react-native';
import { share as shareOnAndroid } from './sharing.ts';
import { share as shareInBrowser } from './sharing.web';

const url = 'https://shop.example/dress';

test.each([
  [{ url }, url],
  [{ message: 'Look!', url }, `Look!\n${url}`],
  [{ message: `Look: ${url}`, url }, `Look: ${url}`],
  [{ message: 'Look!' }, 'Look!'],
])('Android gets the link of %j in its text', async (content, message) => {
  const sheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
  await shareOnAndroid(content);
  expect(sheet).toHaveBeenCalledWith(expect.objectContaining({ message }), undefined);
});

describe('in a browser', () => {
  const writeText = jest.fn();
  const setBrowser = (sheet?: () => Promise<void>) =>
    Object.assign(navigator, { canShare: sheet && (() => true), share: sheet, clipboard: { writeText } });

  test('the share sheet tells how it went', async () => {
    setBrowser(async () => {});
    expect(await shareInBrowser({ url })).toBe('shared');
    setBrowser(() => Promise.reject(new DOMException('', 'AbortError')));
    expect(await shareInBrowser({ url })).toBe('dismissed');
    expect(writeText).not.toHaveBeenCalled();
  });

  test('without a share sheet the link is copied, and a text alone is refused', async () => {
    setBrowser();
    expect(await shareInBrowser({ message: 'Look!', url })).toBe('copied');
    expect(writeText).toHaveBeenCalledWith(url);
    await expect(shareInBrowser({ message: 'Look!' })).rejects.toThrow(
      'Share is not supported in this browser',
    );
  });

  test.each([
    ['refuses', { writeText: () => Promise.reject(new DOMException('', 'NotAllowedError')) }],
    ['is missing', undefined],
  ])('a clipboard that %s is told from a share sheet that refuses', async (_, clipboard) => {
    setBrowser();
    Object.assign(navigator, { clipboard });
    await expect(shareInBrowser({ url })).rejects.toThrow('The link could not be copied');
  });
});
