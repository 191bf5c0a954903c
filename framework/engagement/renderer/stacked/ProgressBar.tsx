/*
 * Draws a thin track, filled by the share of the film that has passed: 15 of 60 seconds give 25%.
 * While the length is 0 the fill stays at 0%, which avoids a division by zero.
 */
import { StyleSheet, View } from 'react-native';

interface ProgressBarProps {
  /** Both in seconds. The length is 0 until it is known. */
  videoLength: number;
  currentTime: number;
}

export const ProgressBar = ({ videoLength, currentTime }: ProgressBarProps) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: `${videoLength ? (currentTime / videoLength) * 100 : 0}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { width: '100%', height: 2, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  fill: { height: 2, backgroundColor: '#fff' },
});
