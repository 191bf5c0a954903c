import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import { heightAt } from '@framework/engagement/blocks/pictures/picture-size';
import { StyleSheet, View } from 'react-native';

/** Looks like a picture block to editors, but only these fields count. */
export interface IconPart
  extends Pick<
    PictureProps,
    'source' | 'ratio' | 'containerStyle' | 'accessibilityLabel' | 'accessibilityRole'
  > {
  iconWidth?: number;
  iconSpacing?: number;
}

interface IconColumnProps {
  icon?: IconPart;
  /** The side where the icon keeps away from the text. */
  gapAt?: 'left' | 'right';
}

/** A small picture beside a text. Without a ratio it has no height. */
export function IconColumn({ icon = {}, gapAt = 'right' }: IconColumnProps) {
  const { source, ratio, iconWidth = 0, iconSpacing, containerStyle } = icon;
  const gap = gapAt === 'right' ? { marginRight: iconSpacing } : { marginLeft: iconSpacing };
  return (
    <View style={[styles.column, { width: iconWidth }, gap]}>
      <ImageBlock
        source={source}
        accessibilityLabel={icon.accessibilityLabel}
        accessibilityRole={icon.accessibilityRole}
        containerStyle={containerStyle}
        imageStyle={{ width: iconWidth, height: heightAt(ratio, iconWidth) ?? 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
