/*
 * Draws a row with an optional picture, a column of texts and an optional arrow, and a divider
 * below it if the record has one. The parts come from contents and are drawn by the blocks for
 * texts, buttons and icons. A press on the row follows the link of the block, while an enabled
 * button inside has its own press. The divider lies outside the pressed area.
 */
import { pictures } from '@framework/components/pictures';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useLinkPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { Image, type ImageStyle, StyleSheet, View } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';
import { DividerBlock, type DividerProps } from './DividerBlock';
import { IconColumn, type IconPart } from './IconColumn';
import { TextBlock, type TextProps } from './TextBlock';

interface IconTextProps extends BlockProps {
  contents?: {
    Image?: IconPart;
    Icon?: Pick<BlockProps, 'accessibilityLabel' | 'accessibilityRole'> & {
      type?: string;
      iconStyle?: ImageStyle;
    };
    /**
     * Eyebrow and CTA show up just when enabled is set; Text has no such switch.
     */
    Eyebrow?: TextProps & { enabled?: boolean };
    Text?: TextProps;
    CTA?: CTAProps & { enabled?: boolean };
    Divider?: DividerProps;
  };
  /**
   * 'right' reverses the whole row, so the arrow moves to the left side as well.
   */
  imageAlignment?: string;
  verticalAlignment?: string;
  link?: string;
}

/**
 * The types share one picture and differ in the size at which it is drawn.
 */
const arrowSizes: Record<string, ImageStyle> = {
  rightArrow: { width: 8, height: 13 },
  rightBlockArrow: { width: 8, height: 16 },
  rightCategoryArrow: { width: 9, height: 16 },
};

/** A text between a small picture and an arrow. All of it can be pressed. */
export const IconTextBlock = memo(function IconTextBlock(props: IconTextProps) {
  const { contents = {}, imageAlignment = 'left', verticalAlignment, containerStyle } = props;
  const { link, tag, activeOpacity } = props;
  // Renamed because Image is already the component of React Native here, and the arrow is drawn
  // with it.
  const { Image: icon, Icon: arrow, Eyebrow, Text, CTA, Divider } = contents;
  const press = useLinkPress({ link, tag });
  // An Icon without a type counts as 'rightArrow' and measures 8 by 13. A type that isn't in the
  // table gives undefined, and then no arrow is drawn, just as without an Icon.
  const arrowSize = arrow && arrowSizes[arrow.type ?? 'rightArrow'];
  return (
    <>
      <PressArea
        holdsBlocks={CTA?.enabled}
        onPress={press}
        activeOpacity={activeOpacity}
        style={[containerStyle, styles.wide]}
      >
        <View
          style={[
            styles.row,
            verticalAlignment === 'top' && styles.top,
            imageAlignment === 'right' && styles.reversed,
          ]}
        >
          {icon && <IconColumn icon={icon} gapAt={imageAlignment === 'left' ? 'right' : 'left'} />}
          <View style={styles.texts}>
            {Eyebrow?.enabled && <TextBlock {...Eyebrow} />}
            <TextBlock {...Text} />
            {CTA?.enabled && <CTABlock {...CTA} />}
          </View>
          {arrowSize && (
            <Image
              source={pictures.arrow}
              accessibilityLabel={arrow.accessibilityLabel}
              accessibilityRole={arrow.accessibilityRole}
              style={[styles.arrow, arrowSize, arrow.iconStyle]}
            />
          )}
        </View>
      </PressArea>
      {Divider && <DividerBlock {...Divider} />}
    </>
  );
});

/**
 * wide is applied after containerStyle, so the block stretches across its parent whatever the
 * record says.
 */
const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center' },
  top: { alignItems: 'flex-start' },
  reversed: { flexDirection: 'row-reverse' },
  texts: { flex: 1 },
  arrow: { marginLeft: 10 },
});
