/*
 * Draws one line of a list, with an optional small picture and an optional press. The handler
 * comes from EngagementContext, while the edition has a say in how lines without a picture are
 * indented.
 */
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { TextBlock } from '@framework/engagement/blocks/texts/TextBlock';
import type { BlockAction } from '@framework/engagement/records';
import { use } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, View } from 'react-native';

export interface RecipeItem {
  text?: string;
  /**
   * customSize is laid over the standard 20 by 20 of the picture, so it may change one side and
   * leave the other.
   */
  thumbnail?: Pick<PictureProps, 'source'> & { customSize?: ImageStyle };
  link?: { actions?: BlockAction };
  /** For the button that leads to all of them. */
  productId?: string;
}

interface RecipeRowProps {
  item: RecipeItem;
  textStyle?: TextStyle;
}

/** A line, with a small picture before it if there is one. */
export function RecipeRow({ item: { text, thumbnail, link }, textStyle }: RecipeRowProps) {
  const { handleAction } = use(EngagementContext);
  const { indentsLinkedRows } = useEdition();
  const actions = link?.actions;
  // A press needs both a handler in the context and an action with a type; otherwise PressArea
  // gets no onPress.
  const press = handleAction && actions?.type ? () => handleAction(actions) : undefined;
  // A line without a picture is indented if it has no link. If it has one, the edition decides:
  // with indentsLinkedRows off, the line starts at the left edge.
  const isIndented = !thumbnail?.source && (!link || indentsLinkedRows);
  return (
    <PressArea activeOpacity={0.8} onPress={press} style={styles.row}>
      {thumbnail?.source && (
        <ImageBlock
          source={thumbnail.source}
          containerStyle={styles.thumbnail}
          imageStyle={{ ...styles.picture, ...thumbnail.customSize }}
        />
      )}
      <View style={[styles.text, isIndented && styles.indented]}>
        <TextBlock text={text} textStyle={{ ...styles.line, ...textStyle, ...(link && styles.linked) }} />
      </View>
    </PressArea>
  );
}

/**
 * The text style of the block goes over line, and linked goes over both, so a link keeps its
 * underline whatever the record says.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', marginBottom: 10 },
  thumbnail: { width: 20, alignItems: 'center', paddingTop: 2, marginRight: 7 },
  picture: { width: 20, height: 20 },
  text: { flex: 1, justifyContent: 'center' },
  /** As wide as a picture and its margin: all lines begin at the same place. */
  indented: { marginLeft: 27 },
  line: { color: '#000', fontSize: 13, fontWeight: 'normal' },
  linked: { textDecorationLine: 'underline' },
});
