import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import { StyleSheet, Text } from 'react-native';
import { useScreenTrack } from '../analytics/screen-tracking';
import { textStyles } from '../theme/styles';
import { ScreenWrapper } from '../widgets/ScreenWrapper';

/** Holds the place of a screen that is still to be built: it shows which one, and how it was opened. */
export function Upcoming() {
  const { path, url, params, data } = useActivatedRoute();
  const navigator = useNavigator();
  useScreenTrack({ screenName: path });
  return (
    <ScreenWrapper needInSafeArea style={styles.content}>
      <Text role="heading" style={textStyles.common}>
        {data.title ?? path}
      </Text>
      <Text style={textStyles.common}>{url}</Text>
      {Object.entries(params).map(([name, value]) => (
        <Text key={name} style={textStyles.common}>{`${name}: ${value}`}</Text>
      ))}
      <Text role="button" style={textStyles.common} onPress={() => navigator.pop()}>
        Go back
      </Text>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ content: { padding: 20, gap: 12 } });
