import type { Part } from './page.ts';

/** What the app's own library draws, without a script. */
export const member = (type: string, props: object | null, ...parts: Part[]): Part => ({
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

/** What stands in the place of data that are on their way, or won't come. */
export const notice = (slot: string, value: string | object[], ...parts: Part[]): Part =>
  member(
    'SerializableView',
    { slot, style: { minHeight: 160, padding: 20, gap: 16, alignItems: 'flex-start' } },
    text('text', value, { accessibilityLiveRegion: 'polite' }),
    ...parts,
  );

export const trigger = (type: string, accessibilityLabel: string, props: object, ...parts: Part[]): Part =>
  member(type, { accessibilityRole: 'button', accessibilityLabel, ...props }, ...parts);

export const pill = {
  minHeight: 48,
  justifyContent: 'center',
  paddingHorizontal: 20,
  borderRadius: 24,
  borderWidth: 1,
  borderColor: INK,
};

const named =
  (color: string, backgroundColor?: string) =>
  (type: string, name: string, props: object = {}): Part =>
    trigger(
      type,
      name,
      { style: { ...pill, backgroundColor }, ...props },
      text('label', name, { style: { ...looks.label, color, textAlign: 'center' } }),
    );

/** A trigger that a page is about. */
export const button = named('white', INK);

/** One that offers something beside. */
export const quietButton = named(INK);

/** A part of a page that tells what it is about. */
export const section = (name: string, about: string, ...parts: Part[]): Part =>
  view(
    { paddingHorizontal: 20, paddingTop: 32 },
    text('title', name, heading),
    text('text', about, { style: { ...looks.text, marginTop: 4, marginBottom: 12 } }),
    ...parts,
  );
