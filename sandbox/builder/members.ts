import { field, mixed, piped } from './expressions.ts';
import type { Part } from './page.ts';

/** What the app's own library draws, without a script. */
export const member = (type: string, props: object, ...parts: Part[]): Part => ({
  type: `${type}V1`,
  byApp: true,
  props,
  parts,
});

export const INK = '#333132';
const STONE = '#565555';

export const looks = {
  headline: { fontFamily: 'BebasNeue-Regular', fontSize: 44, lineHeight: 44, color: INK },
  title: { fontFamily: 'Gotham-Medium', fontSize: 18, lineHeight: 24, color: INK },
  text: { fontFamily: 'Gotham-Book', fontSize: 16, lineHeight: 25, color: INK },
  label: { fontFamily: 'Gotham-Medium', fontSize: 14, lineHeight: 20, color: INK },
  note: { fontFamily: 'Gotham-Book', fontSize: 13, lineHeight: 19, color: STONE },
};

export const text = (look: keyof typeof looks, value: string | object[], props: object = {}): Part =>
  member('SerializableText', { text: value, style: looks[look], ...props });

export const view = (style: object, ...parts: Part[]): Part =>
  member('SerializableView', { style }, ...parts);

export const heading = { role: 'heading' };

/** A part of a page that tells what it is about. */
export const section = (name: string, about: string, ...parts: Part[]): Part =>
  view(
    { paddingHorizontal: 20, paddingTop: 32 },
    text('title', name, heading),
    text('text', about, { style: { ...looks.text, marginTop: 4, marginBottom: 12 } }),
    ...parts,
  );

/** The shape of what is pressed to choose something. */
export const pill = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 22 };

/** A product of a list. */
export const tile = member(
  'LinkTrigger',
  { href: mixed('/demo/zones/product/', field('id')), style: { padding: 6, gap: 4 } },
  member('SerializableImage', {
    source: mixed(field('images[0].uri')),
    alt: '',
    style: { width: '100%', height: 240, borderRadius: 12 },
  }),
  text('label', mixed(field('title')), { numberOfLines: 1 }),
  text('note', mixed(piped(field('price'), ['currency']))),
);
