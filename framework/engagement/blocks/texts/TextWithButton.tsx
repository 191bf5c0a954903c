/*
 * Draws a text and a button in one row, the text at the left and the button at the right.
 * TextBlock and CTABlock draw the parts from contents.
 */
import { numberOf } from '@framework/engagement/blocks/number-of';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';
import { TextBlock, type TextProps } from './TextBlock';

interface TextWithButtonProps extends BlockProps {
  contents?: { Text?: TextProps; CTA?: CTAProps };
  /** How much of the row the text takes, where the button takes one. */
  textFlex?: number | string;
  titleContainer?: ViewStyle;
}

export const TextWithButton = memo(function TextWithButton(props: TextWithButtonProps) {
  const { contents = {}, textFlex, titleContainer, containerStyle } = props;
  // With a textFlex of '2' the text gets two parts of the row and the button one. A missing or
  // zero value falls back to 1, which makes halves. titleContainer comes last and can override
  // this share.
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <View style={[styles.text, { flex: numberOf(textFlex) || 1 }, titleContainer]}>
          <TextBlock {...contents.Text} />
        </View>
        <View style={styles.button}>
          <CTABlock {...contents.CTA} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { alignItems: 'flex-start' },
  button: { flex: 1, alignItems: 'flex-end' },
});
