/*
 * Lists the environments by name, or shows the detail of the picked one in place of the list. An
 * empty string stands for no pick.
 */
import { env, envName, envs } from '@framework/app-shell/environment';
import { useState } from 'react';
import { EnvironmentDetail } from './EnvironmentDetail';
import { TouchableRow } from './TouchableRow';

const describe = (name: string) => `${name} ${name === envName ? '[active]' : ''}`;

/** The environments that the app can run with. */
export function Environments({ onSwitched }: { onSwitched: () => void }) {
  const [selectedEnv, updateSelectedEnv] = useState('');
  if (selectedEnv) {
    return (
      <EnvironmentDetail name={selectedEnv} onBack={() => updateSelectedEnv('')} onSwitched={onSwitched} />
    );
  }
  // The hidden names come from env itself; without hiddenEnvs the test yields undefined and every
  // name stays.
  const names = Object.keys(envs).filter((name) => !env?.hiddenEnvs?.includes(name));
  return names.map((name) => (
    <TouchableRow key={name} onPress={() => updateSelectedEnv(name)}>
      {describe(name)}
    </TouchableRow>
  ));
}
