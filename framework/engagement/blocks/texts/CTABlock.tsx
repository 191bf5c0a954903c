import { pictures } from '@framework/components/pictures';
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useButtonPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockAction } from '@framework/engagement/records';
import { memo, use } from 'react';
import { Image, type ImageStyle, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { chooseText, type LocalText } from './chosen-text';

export interface CTAProps extends BlockProps, LocalText {
  /** An arrow behind the text. */
  icon?: { type?: string; iconStyle?: ImageStyle };
  action?: string;
  actions?: BlockAction;
  buttonStyle?: ViewStyle;
  textStyle?: TextStyle;
  /** On a slide, which takes the presses itself. */
  isReel?: boolean;
}

export const CTABlock = memo(function CTABlock(props: CTAProps) {
  const { icon, isReel, containerStyle, buttonStyle, textStyle, activeOpacity, accessibilityLabel } = props;
  const { language } = use(EngagementContext);
  const { emptyButtons } = useEdition();
  const press = useButtonPress(props);
  const label = chooseText(props, language);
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
        <View style={styles.row}>
          <Text style={textStyle}>{label}</Text>
          {icon && <Image source={pictures.arrow} style={[styles.arrow, icon.iconStyle]} />}
        </View>
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 8, height: 13, marginLeft: 10 },
});
