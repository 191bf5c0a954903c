import { isAvailableAsync, requestReview } from 'expo-store-review';
import { showRateApp } from './rate-app';

jest.mock('expo-store-review');

test('asks for a review until one could be shown, then never again', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  jest.mocked(requestReview).mockRejectedValueOnce(new Error('No window'));

  for (const _ of Array(4)) {
    await showRateApp();
    await new Promise(setImmediate);
  }

  expect(requestReview).toHaveBeenCalledTimes(2);
});
