/** Name of the environment record that this build runs with. */
export const envName = process.env.EXPO_PUBLIC_ENV_NAME || 'store';

export const showDevMenu = process.env.EXPO_PUBLIC_SHOW_DEV_MENU === 'true';
