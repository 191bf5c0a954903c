import { renderHook } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { useStepBack } from './step-back';

test('Android’s back key leads to the step before, as long as there is one', async () => {
  const remove = jest.fn();
  const listening = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const goBack = jest.fn();
  const { rerender } = await renderHook(useStepBack, { initialProps: goBack as (() => void) | undefined });
  expect(listening.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  await rerender(undefined);
  expect(remove).toHaveBeenCalledTimes(1);
});
