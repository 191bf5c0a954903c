/*
 * Gives the shared title text the spacing of the search; a caller's style comes last, so it wins
 * over these defaults.
 */
import { TitleText } from '@src/widgets/frame/TitleText';
import { StyleSheet, type TextProps } from 'react-native';

/** Stands over each part of the search. */
export const HeadingText = ({ style, ...props }: TextProps) => (
  <TitleText {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: { paddingTop: 28, paddingBottom: 16, paddingHorizontal: 20, textAlign: 'left' },
});
