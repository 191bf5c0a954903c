import { type ActivatedRoute, useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import { StyleSheet, Text } from 'react-native';
import { useScreenTrack } from '../analytics/screen-tracking';
import { routes } from '../routes/routes';
import { textStyles } from '../theme/styles';
import { ScreenWrapper } from '../widgets/ScreenWrapper';

const screens = routes.flatMap(({ children, ...group }) =>
  children ? children.map((route) => ({ ...route, tab: group.tab })) : group,
);

/** The title in the route table, else that of the tab. */
function titleOf(activated: ActivatedRoute) {
  const route = screens.find(({ path }) => `/${path}`.replace('//', '/') === activated.path);
  const title = typeof route?.title === 'function' ? route.title(activated) : route?.title;
  return title || route?.tab?.text;
}

/** Holds the place of a screen that is still to be built: it shows which one, and how it was opened. */
export function Upcoming() {
  const route = useActivatedRoute();
  const { path, url, params } = route;
  const navigator = useNavigator();
  useScreenTrack({ screenName: path });
  return (
    <ScreenWrapper needInSafeArea style={styles.content}>
      <Text role="heading" style={textStyles.common}>
        {titleOf(route)}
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
