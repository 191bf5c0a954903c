import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { LocalText } from '@framework/engagement/blocks/texts/chosen-text';
import type { BlockRecord } from '@framework/engagement/records';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface ComponentRowProps extends BlockProps {
  items?: BlockRecord[];
  options?: { horizontalAlignment?: string; verticalAlignment?: string; scrollable?: boolean };
}

/** Of a text too long for the row: it breaks between its words, before a button beside it becomes narrower. */
const givesWay: ViewStyle = { flexShrink: 10_000, minWidth: 'auto' };

const hasBlank = (...texts: unknown[]) => /\s/.test(JSON.stringify(texts));

/** What a row or a text in one may hold. */
interface Part extends BlockRecord {
  items?: Part[];
  subtitle?: LocalText;
}

/** A single word has no place to break. On phones, it would do so between its letters. */
const hasLines = ({ private_type, items = [], text, localization, subtitle }: Part): boolean =>
  private_type === 'ComponentRow'
    ? items.some(hasLines)
    : private_type === 'Text' && hasBlank(text, localization, subtitle?.text, subtitle?.localization);

const breakLines = (item: BlockRecord): BlockRecord =>
  hasLines(item) ? { ...item, containerStyle: { ...givesWay, ...item.containerStyle } } : item;

/** Small blocks side by side. */
export const ComponentRow = memo(function ComponentRow(props: ComponentRowProps) {
  const { items, options = {}, containerStyle } = props;
  const { horizontalAlignment = 'left', verticalAlignment = 'center', scrollable } = options;
  const slot = useSlot('ComponentRow', props);
  const place: ViewStyle = {
    justifyContent: mapAlignment(horizontalAlignment),
    alignItems: mapAlignment(verticalAlignment),
  };
  if (scrollable) {
    return (
      <HorizontalRow style={containerStyle} contentContainerStyle={[styles.strip, place]}>
        {drawNestedList(items, slot)}
      </HorizontalRow>
    );
  }
  return (
    <View style={[styles.row, containerStyle, place]}>{drawNestedList(items?.map(breakLines), slot)}</View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, strip: { flexGrow: 1 } });
