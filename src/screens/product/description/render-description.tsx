/*
 * Maps the span, p and li elements of a description to native text, and holds the styles that the
 * surrounding HTML view shares for its body text.
 */
import type { ElementRenderers } from '@framework/components/HtmlView';
import { fontFamily, palette } from '@src/theme';
import { TitleText } from '@src/widgets/frame/TitleText';
import { StyleSheet, Text } from 'react-native';

/** The shop writes headings as spans. */
export const renderDescription: ElementRenderers = {
  span: (text) => <TitleText style={descriptionStyles.heading}>{text}</TitleText>,
  p: (text) => <Text style={descriptionStyles.body}>{text}</Text>,
  li: (text) => (
    <Text style={descriptionStyles.body}>
      {' • '}
      {text}
    </Text>
  ),
};

/**
 * The renderers above read these styles when an element is drawn, not when the module loads, so
 * the later declaration works.
 */
export const descriptionStyles = StyleSheet.create({
  heading: { marginTop: 20, marginBottom: 6, lineHeight: 25, textAlign: 'left' },
  body: { color: palette.textPrimary, fontFamily, fontSize: 14, lineHeight: 24 },
});
