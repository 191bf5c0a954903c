import { Settings } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./locale-setting'), typeof import('./locale-setting.ios')>;

export function localeSetting() {
  const setting: unknown = Settings.get('AppleLocale');
  // Choices such as another calendar follow behind an "@".
  return typeof setting === 'string' ? setting.split('@')[0] : undefined;
}
