import { alone } from './device-lock';

test('a task is run once, whether it works or not, and whether the browser grants the lock or not', async () => {
  const works = jest.fn(async () => 'done');
  const fails = jest.fn(() => Promise.reject(new Error('lost')));
  const runBoth = async () => {
    expect(await alone('bag', works)).toBe('done');
    await expect(alone('bag', fails)).rejects.toThrow('lost');
  };
  await runBoth();
  jest.spyOn(navigator.locks, 'request').mockRejectedValue(new Error('Access is denied in this context.'));
  await runBoth();
  expect(works).toHaveBeenCalledTimes(2);
  expect(fails).toHaveBeenCalledTimes(2);
});
