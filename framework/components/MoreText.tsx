import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useEdition } from './edition';
import { forgiving } from './forgiving';

interface MoreTextProps {
  text?: string;
  /** Of a longer text only this many are shown at first. */
  numberOfCharacters: number;
  /** "inward" puts the toggle into the text, which is then pressed as a whole. */
  format?: string;
  textMore?: string;
  textLess?: string;
  /** Each style takes the place of the kit's. */
  textStyle?: StyleProp<TextStyle>;
  textMoreLessStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  renderMoreLessOutwardSection?: (isCut: boolean, toggle: () => void) => ReactNode;
}

/** A text that is cut when it is long, with a toggle to read it all. */
export const MoreText = forgiving(function MoreText({
  text = '',
  numberOfCharacters,
  format,
  textMore,
  textLess,
  textStyle = MoreTextStyles.text,
  textMoreLessStyle = MoreTextStyles.textMoreLess,
  containerStyle = MoreTextStyles.container,
  renderMoreLessOutwardSection,
}: MoreTextProps) {
  const { i18n, keys } = useEdition();
  const [expandedText, setExpandedText] = useState<string>();
  // Another text begins cut again.
  const isCut = text !== expandedText;
  const toggle = () => setExpandedText(isCut ? text : undefined);
  if (text.length <= numberOfCharacters) return <Text style={textStyle}>{text}</Text>;

  const visibleText = isCut ? text.slice(0, Math.max(numberOfCharacters, 0)) : text;
  const toggleText = isCut
    ? (textMore ?? i18n.string(keys.tessel.moreText.readMore))
    : (textLess ?? i18n.string(keys.tessel.moreText.readLess));
  const touchable = {
    accessibilityRole: 'button' as const,
    'aria-expanded': !isCut,
    activeOpacity: 0.5,
    onPress: toggle,
  };
  if (format === 'inward') {
    return (
      <View style={containerStyle}>
        <TouchableOpacity {...touchable}>
          <Text style={textStyle}>
            {visibleText} <Text style={textMoreLessStyle}>{toggleText}</Text>
          </Text>
        </TouchableOpacity>
      </View>
    );
  }
  return (
    <View style={containerStyle}>
      <Text style={textStyle}>{visibleText}</Text>
      {renderMoreLessOutwardSection ? (
        renderMoreLessOutwardSection(isCut, toggle)
      ) : (
        <TouchableOpacity {...touchable}>
          <Text style={textMoreLessStyle}>{toggleText}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
});

export const MoreTextStyles = StyleSheet.create({
  container: { flexDirection: 'column', alignItems: 'flex-start' },
  text: { textAlign: 'left' },
  textMoreLess: { color: '#0066DB', marginTop: 5 },
});
