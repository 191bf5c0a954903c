import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { fonts, palette, textStyles } from '@src/theme';
import { StyleSheet, Text, View } from 'react-native';
import { ScreenWrapper } from './ScreenWrapper';

/** Shown for a path that no route matches, and by screens that lack what they are about. */
export function NotFound() {
  useScreenTrack({ screenName: screenLabels.notFound });
  return (
    <TouchBoundary label={screenLabels.notFound}>
      <ScreenWrapper>
        <View style={styles.content}>
          <Text role="heading" style={styles.heading}>
            404 Not Found
          </Text>
          <Text style={styles.message}>Sorry, we couldn't find the page you we're looking for.</Text>
        </View>
      </ScreenWrapper>
    </TouchBoundary>
  );
}

const styles = StyleSheet.create({
  content: { margin: 40, marginTop: 100, alignItems: 'center' },
  heading: { ...textStyles.common, color: palette.textSecondary, fontFamily: fonts.ghotamBold, fontSize: 28 },
  message: { ...textStyles.common, marginTop: 20, fontSize: 15, textAlign: 'center' },
});
