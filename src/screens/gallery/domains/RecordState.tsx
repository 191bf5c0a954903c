/*
 * Turns the state of an async record into a short sign of it: a notice, an error with an optional
 * retry, a loading mark or nothing.
 */
import type { AsyncState } from '@framework/cellary/async';
import { Button } from '@framework/components/buttons/Button';
import { Loading } from '@framework/components/Loading';
import { textStyles } from '@src/theme/styles';
import { StyleSheet, Text } from 'react-native';

interface RecordStateProps {
  record?: AsyncState<unknown>;
  isEmpty?: boolean;
  /** Offered after a failure. */
  loadAgain?: () => void;
}

/** How far a record is. What is known of it stands beside this, and stays there. */
export function RecordState({ record, isEmpty = false, loadAgain }: RecordStateProps) {
  if (!record) return <Text style={textStyles.common}>No shop is connected</Text>;
  if (record.status === 'failure') {
    return (
      <>
        <Text role="alert" style={textStyles.common}>
          {String(record.failure)}
        </Text>
        {loadAgain && <Button link title="Load again" style={styles.start} onPress={loadAgain} />}
      </>
    );
  }
  // The prefix takes in 'loading-more' as well as 'loading'.
  if (record.status.startsWith('loading')) return <Loading style={styles.start} />;
  // An idle record gives nothing, and so does a success with content. Emptiness is reported only
  // after a success, so callers may pass isEmpty as true while nothing has loaded yet.
  return record.status === 'success' && isEmpty ? <Text style={textStyles.common}>Nothing there</Text> : null;
}

const styles = StyleSheet.create({ start: { alignSelf: 'flex-start' } });
