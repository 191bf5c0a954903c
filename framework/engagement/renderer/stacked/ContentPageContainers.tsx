/*
 * Stacks the top, middle and bottom blocks of a page inside the safe area. The padding of the
 * background is applied to the page here, and also handed to the blocks, both through the drawing
 * and on each record.
 */
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { type Drawing, drawRecords } from '@framework/engagement/renderer/draw-record';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ContentPageRecord, PageContainer } from './content-page';

interface ContentPageContainersProps {
  page: ContentPageRecord;
  drawing: Drawing;
}

/** The blocks of a page, which keep the distance of its background from its edges. */
export function ContentPageContainers({ page, drawing }: ContentPageContainersProps) {
  const { backgroundContainer, topContainer, middleContainer, bottomContainer } = page.containers ?? {};
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = backgroundContainer?.style ?? {};
  // Only the four single sides are read. A shorthand such as paddingHorizontal has no effect here.
  const bgPadding = { paddingTop, paddingRight, paddingBottom, paddingLeft };
  // A copy, because one drawing is shared by all pages and must not take on the id and name of one
  // of them.
  const own: Drawing = {
    ...drawing,
    id: page.id,
    name: page.name,
    feedProps: { ...drawing.feedProps, bgPadding },
  };
  // A container that is missing still gets its view, which grows like the others, so the remaining
  // ones keep their places.
  const draw = ({ private_blocks: blocks, options }: PageContainer = {}) => (
    <View style={[styles.container, { justifyContent: mapAlignment(options?.verticalAlignment) }]}>
      {drawRecords(blocks, own, (block) => ({ ...block, cardContainerStyle: bgPadding }))}
    </View>
  );
  return (
    <SafeAreaView style={styles.page}>
      <View style={[styles.page, bgPadding]}>
        {draw(topContainer)}
        {draw(middleContainer)}
        {draw(bottomContainer)}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  container: { flexGrow: 1, flexShrink: 1 },
});
