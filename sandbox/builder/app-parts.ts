import type { Part } from './page.ts';

const INK = '#333132';
const STONE = '#565555';

export const looks = {
  headline: { fontFamily: 'BebasNeue-Regular', fontSize: 44, lineHeight: 44, color: INK },
  title: { fontFamily: 'Gotham-Medium', fontSize: 18, lineHeight: 24, color: INK },
  text: { fontFamily: 'Gotham-Book', fontSize: 16, lineHeight: 25, color: INK },
  result: { fontFamily: 'Gotham-Medium', fontSize: 14, lineHeight: 20, color: INK, flexShrink: 1 },
  form: { fontFamily: 'Gotham-Book', fontSize: 13, lineHeight: 19, color: STONE },
};

/** A part that the app draws by itself. */
export const byApp = (type: string, props: object, ...parts: Part[]): Part => ({
  type: `${type}V1`,
  byApp: true,
  props,
  parts,
});

export const text = (look: keyof typeof looks, value: string | object[], props: object = {}): Part =>
  byApp('SerializableText', { text: value, style: looks[look], ...props });

export const view = (style: object, ...parts: Part[]): Part => byApp('SerializableView', { style }, ...parts);

export const heading = { role: 'heading' };
