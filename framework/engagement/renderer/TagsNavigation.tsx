/*
 * Draws a row of tags, either as pills or as equal shares of the width, and asks for other posts
 * when one is pressed. The bar keeps the chosen tag in its own state to mark it, and also writes
 * it to a ref of the caller's, if there is one, so that the choice survives an unmount.
 */
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import type { EngagementTag } from '@framework/engagement/records';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from 'react-native';

export interface TagBarProps {
  tagContainerStyle?: ViewStyle;
  /** "flex" gives all tags an equal share of the width, and scrolls only where that is too narrow for them. */
  tagNavigationType?: string;
  /**
   * Where it returns null or undefined, the plain title is drawn instead, though without the
   * default box around it.
   */
  renderTagNavigationItem?: (tag: EngagementTag, isSelected: boolean, index: number) => ReactNode;
  /** The title of an entry for all posts, which comes first. */
  showAllFilter?: string;
  onPressTag?: (tag: EngagementTag) => void;
  /** The id of the chosen tag, which outlives the bar. */
  previousTag?: RefObject<string>;
}

interface TagsNavigationProps extends TagBarProps {
  tags: EngagementTag[];
  initialTag?: string;
  filterContent: (tagId: string) => void;
}

/**
 * Stands for the entry of all posts, and is also the id that the filter gets when that entry is
 * pressed.
 */
const ALL = 'all';

/** A title takes it with texts of the usual size. */
const LEAST_SHARE = 80;

/** The tags of a feed. A press on one shows its posts alone. */
export function TagsNavigation({
  tags,
  initialTag = '',
  filterContent,
  tagContainerStyle,
  tagNavigationType,
  renderTagNavigationItem,
  showAllFilter,
  onPressTag,
  previousTag,
}: TagsNavigationProps) {
  // At a font scale of 1.5 a share is at least 120 points wide, so four tags need 480 and scroll
  // on a narrower screen.
  const { fontScale } = useWindowDimensions();
  const [selected, select] = useState(initialTag);
  // Fills the ref only while it is empty, so a tag remembered from an earlier bar is kept.
  useEffect(() => {
    if (previousTag) previousTag.current ||= initialTag;
  }, [previousTag, initialTag]);

  const isFlex = tagNavigationType === 'flex';
  const entries = showAllFilter
    ? [{ id: ALL, title: showAllFilter, slug: 'show-all-default' }, ...tags]
    : tags;
  // The ref is written before the filter is called, so code that reads it during that call finds
  // the new tag.
  const press = (tag: EngagementTag) => {
    onPressTag?.(tag);
    select(tag.id);
    if (previousTag) previousTag.current = tag.id;
    filterContent(tag.id);
  };
  const draw = (tag: EngagementTag, index: number) => {
    // With nothing chosen, pills mark the entry with the id `all`, if there is one. The flex bar
    // compares with an empty id instead, so no tag with a real id is marked.
    const isSelected = tag.id === (selected || (isFlex ? '' : ALL));
    const look = isFlex ? flexStyles : pillStyles;
    return (
      <TouchableOpacity
        key={tag.id}
        accessibilityRole="tab"
        aria-selected={isSelected}
        activeOpacity={0.9}
        style={[
          isFlex && { flex: 1, minWidth: LEAST_SHARE * fontScale },
          !renderTagNavigationItem && [look.box, isSelected && look.selectedBox],
        ]}
        onPress={() => press(tag)}
      >
        {renderTagNavigationItem?.(tag, isSelected, index) ?? (
          <Text style={[look.text, isSelected && look.selectedText]}>{tag.title}</Text>
        )}
      </TouchableOpacity>
    );
  };
  // The container style belongs to the outer view for pills, but to the scrolled row for the flex
  // bar, whose shares it surrounds.
  return (
    <View role="tablist" style={!isFlex && tagContainerStyle}>
      <HorizontalRow contentContainerStyle={isFlex && [styles.row, tagContainerStyle]}>
        {entries.map(draw)}
      </HorizontalRow>
    </View>
  );
}

/**
 * Lets the row grow to the full width, without which the equal shares would have no spare room to
 * divide.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, alignItems: 'center' },
});

/**
 * `as const` keeps the weight a literal type. As a plain string it would not fit a text style.
 */
const title = { fontSize: 14, fontWeight: '500' } as const;

const pillStyles = StyleSheet.create({
  box: {
    marginLeft: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#000',
    borderRadius: 50,
    backgroundColor: '#000',
  },
  selectedBox: { backgroundColor: '#fff' },
  text: { ...title, paddingVertical: 5, paddingHorizontal: 8, color: '#fff' },
  selectedText: { color: '#000' },
});

const flexStyles = StyleSheet.create({
  box: { padding: 10, backgroundColor: '#eee' },
  selectedBox: { backgroundColor: '#fff' },
  text: { ...title, color: '#ccc' },
  selectedText: { color: '#000' },
});
