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

type Line = 'eyebrow' | 'header' | 'text' | 'additional';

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
  /** The texts that are shown, in their order, each with its style. */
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
  const shown = Object.entries(lines).flatMap(([name, lineStyle]) => {
    const text = data[name as Line]?.value;
    return text ? [{ name, text, lineStyle }] : [];
  });
  return (
    <PressArea
      onPress={press}
      activeOpacity={0.8}
      accessibilityLabel={showText ? undefined : shown.map(({ text }) => text).join(', ')}
      style={[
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
          {shown.map(({ name, text, lineStyle }) => (
            <Text key={name} style={[{ textAlign }, lineStyle]}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  texts: { flexGrow: 1, justifyContent: 'center' },
});
