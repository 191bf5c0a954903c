import type { BuilderTheme } from '@framework/builder/service/documents';
import { mapEach } from '@framework/map-each';
import type { TextStyle } from 'react-native';

export interface AppliedTheme {
  colors: Array<{ id: number; name: string; value: string }>;
  styles: Array<{ id: number; name: string; value: TextStyle }>;
}

/** The theme in the colours of one palette. A colour that the palette lacks is in no style. */
export function getAppliedTheme(palette: string, theme?: BuilderTheme | null): AppliedTheme {
  const colors = mapEach(theme?.theme_colors, ({ id, name, theme_color_values }) => {
    const value = theme_color_values.find(({ color_palette }) => color_palette === palette)?.value;
    return { id: id ?? -1, name, value };
  }).flatMap(({ value, ...color }) => (color.id && value ? { ...color, value } : []));
  const known = new Map(colors.map(({ id, value }) => [id, value]));
  const styles = mapEach(theme?.theme_styles, ({ id, name, value, theme_style_theme_colors }) => {
    const colored = theme_style_theme_colors.flatMap(({ attribute_name, theme_color_id }) => {
      const color = known.get(theme_color_id);
      return attribute_name !== null && color ? [[attribute_name, color]] : [];
    });
    return { id, name, value: { ...value, ...Object.fromEntries(colored) } };
  }).filter(({ id }) => id);
  return { colors, styles };
}
