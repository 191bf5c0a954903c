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
