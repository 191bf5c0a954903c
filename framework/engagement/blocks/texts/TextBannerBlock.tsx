/*
 * Stacks an optional small heading, a text and a button.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { View } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';
import { TextBlock, type TextProps } from './TextBlock';

interface TextBannerProps extends BlockProps {
  contents?: { Eyebrow?: TextProps & { enabled?: boolean }; Text?: TextProps; CTA?: CTAProps };
}

export const TextBannerBlock = memo(function TextBannerBlock({
  contents = {},
  containerStyle,
}: TextBannerProps) {
  // The heading needs enabled. The button has no switch here: CTABlock itself decides whether a
  // record without label and icon is drawn.
  return (
    <View style={containerStyle}>
      {contents.Eyebrow?.enabled && <TextBlock {...contents.Eyebrow} />}
      <TextBlock {...contents.Text} />
      <CTABlock {...contents.CTA} />
    </View>
  );
});
