import type { StoryRecord } from '@framework/engagement/records';
import { StyleSheet, Text } from 'react-native';

/** Stands in place of blocks where there are none. */
export const EmptyText = ({ empty }: Pick<StoryRecord, 'empty'>) => (
  <Text style={[styles.text, empty?.textStyle]}>{empty?.message ?? 'No content found.'}</Text>
);

const styles = StyleSheet.create({ text: { padding: 20, textAlign: 'center' } });
