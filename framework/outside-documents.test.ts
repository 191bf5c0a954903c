/*
 * Checks that documents from elsewhere can be read in spite of their gaps: null fields and entries
 * drop out, and a record that throws costs only itself.
 */
import { mapEach } from './map-each';
import { nullAsAbsent } from './null-as-absent';

test('what is null in a document counts as absent, wherever it stands', () => {
  const document = {
    name: null,
    price: 0,
    text: '',
    tags: [null, 'new', null],
    image: { uri: null, sizes: [[null]] },
  };
  // toEqual takes an undefined field for a missing one, so name and image.uri may stay as keys.
  expect(nullAsAbsent(document)).toEqual({ price: 0, text: '', tags: ['new'], image: { sizes: [[]] } });
  expect(nullAsAbsent([null])).toEqual([]);
  expect(nullAsAbsent(null)).toBeNull();
});

test('a record that can’t be read takes none of its neighbours along', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const readName = ({ name }: { name: string }) => name.toUpperCase();
  const broken = {} as { name: string };
  expect(mapEach([{ name: 'a' }, null, broken, { name: 'b' }], readName)).toEqual(['A', 'B']);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(mapEach(null, readName)).toEqual([]);
});
