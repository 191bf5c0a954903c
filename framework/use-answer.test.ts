/*
 * Puts questions to the hook whose promises the test settles by hand, so that answers can come in
 * another order than the questions. The place in `asked` tells which call of `ask` is settled.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAnswer } from './use-answer';

test('only the answer to the last question counts, and one that failed can be put again', async () => {
  const asked: Array<PromiseWithResolvers<string> & { question: string }> = [];
  const ask = (question: string) => {
    const answer = Promise.withResolvers<string>();
    asked.push({ ...answer, question });
    return answer.promise;
  };
  const report = jest.fn();
  const { result, rerender } = await renderHook(
    (question: string) => useAnswer(() => ask(question), [question], report),
    { initialProps: 'Who?' },
  );
  await rerender('Where?');
  // The second question is answered before the first. Ada then comes for a question whose effect
  // is already cleaned up, and must not replace Here.
  await act(async () => asked[1]?.resolve('Here'));
  await act(async () => asked[0]?.resolve('Ada'));
  expect(result.current).toMatchObject({ value: 'Here', hasFailed: false });

  await rerender('When?');
  await act(async () => asked[2]?.reject('No answer'));
  expect(result.current).toMatchObject({ value: 'Here', hasFailed: true });
  expect(report.mock.calls).toEqual([['No answer']]);

  // The keys stay the same, so only the raised attempt count makes the effect ask When? once more,
  // as asked[3].
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ value: 'Here', hasFailed: false });
  await act(async () => asked[3]?.resolve('Now'));
  expect(result.current.value).toBe('Now');
  expect(asked.map(({ question }) => question)).toEqual(['Who?', 'Where?', 'When?', 'When?']);
});
