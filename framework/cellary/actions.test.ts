/*
 * Checks when an action counts as coming from an equal creator. One fixed creator does the
 * matching, and each case makes an action from a copy with some options changed.
 */
import { createActionCreator, matches } from './actions';

/**
 * The differences are spread last, so an explicit undefined takes the metadata away instead of
 * keeping the default.
 */
const makeCreator = (differences: { subtype?: string; metadata?: Record<string, string> }) =>
  createActionCreator({
    actionKey: 'review:fetch',
    metadata: { instanceId: 'a', listId: '1' },
    callback: (page: number) => ({ page }),
    ...differences,
  });

test.each([
  ['with the same key and metadata', true, {}],
  ['with the metadata in another order', true, { metadata: { listId: '1', instanceId: 'a' } }],
  ['for another list', false, { metadata: { instanceId: 'a', listId: '2' } }],
  ['for the whole instance', false, { metadata: { instanceId: 'a' } }],
  ['for a part of the list', false, { metadata: { instanceId: 'a', listId: '1', reviewId: '5' } }],
  ['without metadata', false, { metadata: undefined }],
  ['with another subtype', false, { subtype: 'async:load' }],
])('the action of a creator made %s is matched: %s', (_, isMatched, differences) => {
  expect(matches(makeCreator({}))(makeCreator(differences).create(3))).toBe(isMatched);
});
