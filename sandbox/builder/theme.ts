/**
 * Builds the theme as two lists of records, colours and text styles. A colour has a light and a
 * dark value under one name. A style points to its colour by id, so a colour's id can't change
 * without the styles that use it.
 */
const color = (id: number, name: string, light: string, dark: string) => ({
  id,
  name,
  theme_color_values: [
    { color_palette: 'light', value: light },
    { color_palette: 'dark', value: dark },
  ],
});

/**
 * The last argument is the id of the text's colour: 1, Ink, unless another is given, as Quiet does
 * with 2 for Stone.
 */
const style = (id: number, name: string, value: object, theme_color_id = 1) => ({
  id,
  name,
  value,
  theme_style_theme_colors: [{ attribute_name: 'color', theme_color_id }],
});

/** The looks that editors choose from. */
export const theme = {
  theme_colors: [
    color(1, 'Ink', '#333132', '#F9F7F7'),
    color(2, 'Stone', '#565555', '#C9C4C4'),
    color(3, 'Sand', '#E4C5A6', '#7A5F43'),
    color(4, 'Rose', '#BF3A41', '#FFDFD7'),
  ],
  theme_styles: [
    style(1, 'Headline', { fontFamily: 'BebasNeue-Regular', fontSize: 44, lineHeight: 44 }),
    style(2, 'Title', { fontFamily: 'Gotham-Medium', fontSize: 18, lineHeight: 24 }),
    style(3, 'Text', { fontFamily: 'Gotham-Book', fontSize: 16, lineHeight: 25 }),
    style(4, 'Quiet', { fontFamily: 'Magazine-Italic', fontSize: 14, lineHeight: 22 }, 2),
  ],
};
