import { useApp } from '@framework/app-shell';
import {
  type ActivatedRoute,
  type Route,
  useActivatedRoute,
  useNavigator,
} from '@framework/app-shell/router';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { textStyles } from '@src/theme/styles';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { StyleSheet, Text } from 'react-native';

/** The title in the route table, else that of the tab. */
function titleOf(routes: readonly Route[], activated: ActivatedRoute) {
  const screens = routes.flatMap(({ children, ...group }) =>
    children ? children.map((route) => ({ ...route, tab: group.tab })) : group,
  );
  const route = screens.find(({ path }) => `/${path}`.replace('//', '/') === activated.path);
  const title = typeof route?.title === 'function' ? route.title(activated) : route?.title;
  return title || route?.tab?.text;
}

/** Holds the place of a screen that is still to be built: it shows which one, and how it was opened. */
export function Upcoming() {
  const routes = useApp()?.routes ?? [];
  const route = useActivatedRoute();
  const { path, url, params } = route;
  const navigator = useNavigator();
  useScreenTrack({ screenName: path });
  return (
    <ScreenWrapper needInSafeArea style={styles.content}>
      <Text role="heading" style={textStyles.common}>
        {titleOf(routes, route)}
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
