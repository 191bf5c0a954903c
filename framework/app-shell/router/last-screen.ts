/** Key-value entries of the developer option that starts the app on its last screen. */
export const DEV_KEEP_SCREEN = 'devKeepPage';
export const LAST_SCREEN_KEY = 'lastScreen';
