/*
 * Draws one item of a tabbed story, with its texts over a picture or a film. The texts are
 * prepared first and then placed on the ground that the type calls for. Another type, or a film
 * without a source, draws nothing at all, not even the texts.
 */
import { Overlay } from '@framework/engagement/blocks/pictures/Overlay';
import { PictureGround } from '@framework/engagement/blocks/pictures/PictureGround';
import { ComingFilm } from '@framework/engagement/blocks/videos/ComingFilm';
import type { TabbedItem } from '@framework/engagement/records';
import { StyleSheet, View } from 'react-native';

function Texts({ textOverlay = {} }: Pick<TabbedItem, 'textOverlay'>) {
  const { enabled, options = {}, Title, Subtitle } = textOverlay;
  const { horizontalDistanceFromEdge: distance } = options;
  if (!enabled) return null;
  // One distance serves both sides. It is spread after the options below, so it replaces distances
  // given there for a single side.
  const sides = { horizontalLeftDistanceFromEdge: distance, horizontalRightDistanceFromEdge: distance };
  // A text that is missing or empty is left out, and the title stays before the subtitle.
  const items = [Title, Subtitle].flatMap((text) => (text?.text ? { ...text, private_type: 'Text' } : []));
  return <Overlay overlay={{ items, options: { ...options, ...sides } }} around={{}} />;
}

/** A picture or a film with texts over it. */
export function TabbedStoryItem({ item: { private_type: type, source, textOverlay } }: { item: TabbedItem }) {
  const texts = <Texts textOverlay={textOverlay} />;
  if (type === 'Image') {
    return (
      <PictureGround source={source} boxStyle={styles.fill}>
        {texts}
      </PictureGround>
    );
  }
  if (type !== 'Video' || !source?.src) return null;
  return (
    <View style={styles.fill}>
      <ComingFilm url={source.src} />
      <View style={StyleSheet.absoluteFill}>{texts}</View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
