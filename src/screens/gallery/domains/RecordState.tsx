import type { AsyncState } from '@framework/cellary/async';
import { Loading } from '@framework/components/Loading';
import { textStyles } from '@src/theme/styles';
import { StyleSheet, Text } from 'react-native';

interface RecordStateProps {
  record?: AsyncState<unknown>;
  isEmpty?: boolean;
}

/** How far a record is. What is known of it stands beside this, and stays there. */
export function RecordState({ record, isEmpty = false }: RecordStateProps) {
  if (!record) return <Text style={textStyles.common}>No shop is connected</Text>;
  if (record.status === 'failure') {
    return (
      <Text role="alert" style={textStyles.common}>
        {String(record.failure)}
      </Text>
    );
  }
  if (record.status.startsWith('loading')) return <Loading style={styles.loading} />;
  return record.status === 'success' && isEmpty ? <Text style={textStyles.common}>Nothing there</Text> : null;
}

const styles = StyleSheet.create({ loading: { alignSelf: 'flex-start' } });
