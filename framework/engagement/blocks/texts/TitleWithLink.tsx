/*
 * Draws a title with an optional link text at the right end of the same row. The press lies on the
 * area around the link text, not on the title.
 */
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useLinkPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TextBlock, type TextProps } from './TextBlock';

interface TitleWithLinkProps extends BlockProps {
  contents?: { Text?: TextProps; TextLink?: TextProps & { enabled?: boolean } };
  titleContainer?: ViewStyle;
}

export const TitleWithLink = memo(function TitleWithLink(props: TitleWithLinkProps) {
  const { contents = {}, titleContainer, containerStyle, activeOpacity } = props;
  // link and enabled are taken out, so the inner TextBlock gets no link of its own and the press
  // stays with the area around it.
  const { link, enabled, ...linkText } = contents.TextLink ?? {};
  // It doesn't count as a link of the feed.
  const press = useLinkPress({ link, contentType: undefined });
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <View style={[styles.title, titleContainer]}>
          <TextBlock {...contents.Text} />
        </View>
        {enabled && (
          <View style={styles.link}>
            <PressArea onPress={press} activeOpacity={activeOpacity}>
              <TextBlock {...linkText} />
            </PressArea>
          </View>
        )}
      </View>
    </View>
  );
});

/**
 * The title takes three quarters of the row beside a link. When the link isn't enabled its cell is
 * missing too, and the title fills the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 3, alignItems: 'flex-start' },
  link: { flex: 1, alignItems: 'flex-end' },
});
