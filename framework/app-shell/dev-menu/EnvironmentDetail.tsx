/*
 * Shows the settings of one environment, as describeSettings words them, and offers to switch to
 * it. The caller's onSwitched runs only after setEnv has succeeded.
 */
import { envs } from '@framework/app-shell/environment';
import { ActionBar } from '@framework/components/buttons/ActionBar';
import { Button } from '@framework/components/buttons/Button';
import { setEnv } from '@platform/developer-choices';
import { StyleSheet, Text, View } from 'react-native';
import { describeSettings } from './secrets';

interface EnvironmentDetailProps {
  name: string;
  onBack: () => void;
  onSwitched: () => void;
}

/** What an environment consists of, without its secrets. */
export function EnvironmentDetail({ name, onBack, onSwitched }: EnvironmentDetailProps) {
  // The failure handler is the second argument of then, so it covers setEnv alone and not an error
  // thrown by onSwitched. After a failure this page stays and the button can be pressed again.
  const switchToSelectedEnv = () =>
    setEnv(name).then(onSwitched, (error) => console.warn(`cannot switch to ${name}`, error));
  return (
    <View style={styles.page}>
      <ActionBar>
        <Button color="secondary" title={`Switch to [${name}] env`} onPress={switchToSelectedEnv} />
        <Button light color="secondary" title="Back" onPress={onBack} />
      </ActionBar>
      <Text>{describeSettings(envs[name])}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
