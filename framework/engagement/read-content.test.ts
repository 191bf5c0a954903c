/*
 * Sends one record full of odd fields through `readContent` and compares strictly, so that even a
 * field left behind as `undefined` would fail.
 */
import { readContent } from './read-content';

test('what counts as absent is, and lengths are numbers, but nothing else that looks like one', () => {
  // The `width` of the film stays '50' because its source has a `src`, while the one in its
  // `style` becomes 50.
  const posted = {
    containerStyle: { paddingLeft: '20', width: '50%', fontWeight: '500', fontStyle: 'italic', margin: null },
    options: { itemWidthPercent: '', numColumns: ' ', spaceBetween: '1.5' },
    text: '20',
    textStyle: '',
    parentWidth: '300',
    story: null,
    source: 20,
    private_blocks: 'none',
    actions: { type: null, value: '1300' },
    items: [null, { private_type: 'Video', width: '50', source: { src: '/film' }, style: { width: '50' } }],
  };
  // What `JSON.parse` returns is untyped, which lets in fields that `BlockRecord` forbids, such as
  // `story: null`.
  expect(readContent(JSON.parse(JSON.stringify(posted)))).toStrictEqual({
    containerStyle: { paddingLeft: 20, width: '50%', fontWeight: '500', fontStyle: 'italic' },
    options: { spaceBetween: 1.5 },
    text: '20',
    actions: { type: null, value: '1300' },
    items: [{ private_type: 'Video', width: '50', source: { src: '/film' }, style: { width: 50 } }],
  });
});
