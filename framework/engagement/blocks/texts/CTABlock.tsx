/*
 * Draws a button from a record. The label is chosen by the language in EngagementContext, the
 * press comes from useButtonPress, and ButtonLabel draws the inside. Other blocks reuse it by
 * spreading their own button records into it.
 */
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useButtonPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockAction } from '@framework/engagement/records';
import { memo, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonLabel, type ButtonLabelProps } from './ButtonLabel';
import { chooseText, type LocalText } from './chosen-text';

/**
 * The text of ButtonLabelProps is left out because LocalText brings its own, from which the label
 * is chosen.
 */
export interface CTAProps extends BlockProps, LocalText, Omit<ButtonLabelProps, 'text'> {
  action?: string;
  actions?: BlockAction;
  buttonStyle?: ViewStyle;
  /** The button is a slide, or lies over the picture of one, which takes the presses itself. */
  isReel?: boolean;
}

export const CTABlock = memo(function CTABlock(props: CTAProps) {
  const { icon, isReel, containerStyle, buttonStyle, textStyle, activeOpacity, accessibilityLabel } = props;
  const { language } = use(EngagementContext);
  const { emptyButtons } = useEdition();
  const press = useButtonPress(props);
  const label = chooseText(props, language);
  // With neither label nor icon there is no button, so blocks can pass an empty record. Editions
  // with emptyButtons draw it anyway. This return has to stay below the hooks, which must run in
  // the same order on each render.
  if (!label && !icon && !emptyButtons) return null;
  return (
    <View style={[styles.box, containerStyle]}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        activeOpacity={activeOpacity}
        style={buttonStyle}
        onPress={isReel ? undefined : press}
      >
        <ButtonLabel text={label} textStyle={textStyle} icon={icon} />
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
});
