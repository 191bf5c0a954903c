/** What developers and testers have chosen on this device. Other builds have no code of it. */
const choices: typeof import('./developer-choices') | undefined =
  process.env.EXPO_PUBLIC_SHOW_DEV_MENU || process.env.EXPO_PUBLIC_GALLERY
    ? require('./developer-choices')
    : undefined;

/** Name of the environment record that this build is made for. */
export const builtEnvName = process.env.EXPO_PUBLIC_ENV_NAME || 'store';

/** Name of the one that it is to run with. A choice may be older than the build, and its record gone. */
export const envName = choices?.chosenEnvName || builtEnvName;

export const showDevMenu =
  process.env.EXPO_PUBLIC_SHOW_DEV_MENU === 'true' || choices?.asksForDevMenu === true;
