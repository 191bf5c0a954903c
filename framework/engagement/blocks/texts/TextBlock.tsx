/*
 * Draws a text and, if there is one, a subtitle below it, both within one area that can be
 * pressed. The words are chosen by language and then filled with the dynamic data from
 * EngagementContext. Some items of an animated list take another path, where FadingText draws the
 * text.
 */
import { isAccessible } from '@framework/engagement/blocks/accessible';
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useOwnLinkPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo, use } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { chooseText, fillText, type LocalText } from './chosen-text';
import { FadingText } from './FadingText';

/**
 * It has a single text and no translations, which is why it is chosen without a language below.
 */
interface Subtitle
  extends Pick<BlockProps, 'accessibilityLabel' | 'accessibilityRole' | 'containerStyle'>,
    Pick<LocalText, 'text'> {
  textStyle?: TextStyle;
}

export interface TextProps extends BlockProps, LocalText {
  subtitle?: Subtitle;
  link?: string;
  textStyle?: TextStyle;
}

/** Only the first items of an animated list, after the very first, come softly. */
const comesSoftly = (index = 0) => index > 0 && index <= 3;

export const TextBlock = memo(function TextBlock({
  subtitle,
  textStyle,
  containerStyle,
  ...props
}: TextProps) {
  const { language, dynamicData } = use(EngagementContext);
  // Called before the branch for fading texts, so the hooks run in the same order even if
  // animateIndex changes.
  const press = useOwnLinkPress(props);
  const { accessibilityLabel, accessibilityRole, activeOpacity, animateIndex } = props;
  // The choice comes first, so that the data is filled into the text that is really shown.
  const text = fillText(chooseText(props, language), dynamicData);
  const description = { accessibilityLabel, accessibilityRole };
  const style = [styles.text, textStyle];
  // Places 1, 2 and 3 fade in; 0, 4 and a missing place don't.
  if (comesSoftly(animateIndex)) {
    return (
      <View accessible={isAccessible(description)} style={containerStyle}>
        <FadingText {...description} style={style}>
          {text}
        </FadingText>
      </View>
    );
  }
  return (
    <PressArea onPress={press} activeOpacity={activeOpacity} style={containerStyle}>
      <Text {...description} style={style}>
        {text}
      </Text>
      {subtitle && (
        <View style={subtitle.containerStyle}>
          <Text
            accessibilityLabel={subtitle.accessibilityLabel}
            accessibilityRole={subtitle.accessibilityRole}
            style={[styles.text, subtitle.textStyle]}
          >
            {fillText(chooseText({ text: subtitle.text }), dynamicData)}
          </Text>
        </View>
      )}
    </PressArea>
  );
});

/**
 * A default: textStyle comes after it and may set another color.
 */
const styles = StyleSheet.create({ text: { color: '#000' } });
