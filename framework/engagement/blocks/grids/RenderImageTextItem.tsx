import { heightAt } from '@framework/engagement/blocks/pictures/picture-size';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useLinkPress } from '@framework/engagement/blocks/press/use-press';
import { useAppWindow } from '@platform/app-window';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

const lineNames = ['eyebrow', 'header', 'text', 'additional'] as const;
type Line = (typeof lineNames)[number];

/** A picture with texts below it, as editors fill it in. */
export interface ImageTextItem extends Partial<Record<Line, { value?: string }>> {
  source?: ImageSourcePropType;
  /** Width of the picture divided by its height. */
  ratio?: number | string;
  link?: string;
  showText?: boolean;
}

/** How all tiles of a grid or a carousel look. */
export interface ImageTextOptions {
  imagePadding?: number;
  itemImageRadius?: number;
  itemRadius?: number;
  backgroundColor?: string;
  textPadding?: ViewStyle;
  textAlign?: TextStyle['textAlign'];
}

interface RenderImageTextItemProps {
  data: ImageTextItem;
  options?: ImageTextOptions;
  /** Which texts may be shown, each with its style. */
  lines: Partial<Record<Line, TextStyle | undefined>>;
  /** Of the tile; the height of the picture follows from it. */
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** As high as the tallest one beside it, so that their backgrounds end together. */
export function RenderImageTextItem({
  data,
  options = {},
  lines,
  itemWidth,
  style,
}: RenderImageTextItemProps) {
  const { source, ratio, link, showText } = data;
  const { imagePadding, itemImageRadius, itemRadius, backgroundColor, textPadding, textAlign } = options;
  const window = useAppWindow();
  const press = useLinkPress({ link });
  const height = heightAt(ratio, itemWidth);
  const texts = lineNames.flatMap((name) => {
    const text = name in lines && data[name]?.value;
    return text ? [{ name, text }] : [];
  });
  const hiddenText = showText ? '' : texts.map(({ text }) => text).join(', ');
  return (
    <PressArea
      onPress={press}
      activeOpacity={0.8}
      accessibilityLabel={hiddenText || undefined}
      style={[
        styles.tile,
        { width: itemWidth, backgroundColor, borderRadius: itemRadius },
        !height && { height: 0.36 * window.height },
        style,
      ]}
    >
      <View style={[{ padding: imagePadding }, height ? { height } : styles.fill]}>
        {source && <Image source={source} style={[styles.fill, { borderRadius: itemImageRadius }]} />}
      </View>
      {showText && (
        <View style={[styles.texts, textPadding]}>
          {texts.map(({ name, text }) => (
            <Text key={name} style={[{ textAlign }, lines[name]]}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  fill: { flex: 1 },
  texts: { flexGrow: 1, justifyContent: 'center' },
});
