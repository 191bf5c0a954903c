/*
 * Describes blocks that place other blocks in columns, rows and grids, and renders each in both
 * editions. Small helpers make the pictures, texts and tiles that fill them. The scrolling row
 * gets its items from Array.from('123456', …), which walks the string by character and so yields
 * six pictures with links from '/1' to '/6'. The grid has four tiles for three columns, so its
 * last row isn't full.
 */
import { type Exhibits, longText, picture } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/** Between the margins of the gallery on a phone. */
const room = { parentWidth: 350 };
const source = { uri: picture };
/**
 * Copies change what they need: the ImageWithText sets ratio: 2, and the middle one of the
 * side-by-side images becomes an ImageWithOverlay.
 */
const image = { private_type: 'Image', source, useRatio: true, ratio: 0.8 };
/**
 * Passes the words on untouched, so the spaces at the end of 'At ' and 'the ' survive and keep the
 * words of the row apart.
 */
const text = (words: string) => ({ private_type: 'Text', text: words });

/**
 * The header also makes the link, in lower case: 'Tops' leads to '/tops'. Without words, the text
 * is still there but its value is undefined, which three of the four tiles show.
 */
const tile = (header: string, words?: string) => ({
  source,
  ratio: 1.2,
  link: `/${header.toLowerCase()}`,
  showText: true,
  header: { value: header },
  text: { value: words },
});

/** Blocks that arrange others, or many pictures. */
export const layoutBlocks: Exhibits = {
  'Container block': inBothEditions(
    {
      private_type: 'Container',
      containerStyle: { padding: 12, backgroundColor: '#f4f4f4' },
      items: [text('Summer is here'), text(longText)],
    },
    {
      private_type: 'Container',
      containerStyle: { height: 160, marginTop: 12, padding: 12 },
      verticalAlignment: 'bottom',
      useBackground: true,
      backgroundImage: { source },
      items: [text('Below, over a picture')],
    },
  ),
  'ComponentRow block': inBothEditions(
    {
      private_type: 'ComponentRow',
      options: { horizontalAlignment: 'right' },
      items: [text('At '), text('the '), text('right')],
    },
    {
      private_type: 'ComponentRow',
      options: { scrollable: true },
      items: Array.from('123456', (number) => ({
        ...image,
        fixedWidth: 120,
        containerStyle: { marginRight: 8 },
        link: `/${number}`,
        accessibilityLabel: `Dress ${number}`,
      })),
    },
  ),
  'FlexView block': inBothEditions({
    ...room,
    private_type: 'FlexView',
    contents: {
      left: { options: { flex: 2 }, items: [image] },
      right: { options: { flex: 1, verticalAlignment: 'center' }, items: [image, text('At the right')] },
    },
  }),
  'ImageWithText block': inBothEditions({
    ...room,
    private_type: 'ImageWithText',
    contents: { Image: { ...image, ratio: 2 }, Text: { text: 'Below the picture' } },
  }),
  'SideBySideImages block': inBothEditions({
    ...room,
    private_type: 'SideBySideImages',
    items: [image, { ...image, private_type: 'ImageWithOverlay' }, image],
  }),
  'ImageGrid block': inBothEditions({
    ...room,
    private_type: 'ImageGrid',
    options: {
      numColumns: 3,
      spaceBetweenHorizontal: 10,
      spaceBetweenVertical: 10,
      backgroundColor: '#f4f4f4',
    },
    items: [tile('Tops', longText.slice(0, 60)), tile('Tights'), tile('Shorts'), tile('Caps')],
  }),
};
