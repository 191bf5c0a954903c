import { StatusBar } from 'react-native';

// What a plain one looks like, and what is left when the toast has gone.
StatusBar.setBarStyle('dark-content');

/** Under a toast the status bar is the plain one, whatever the screen below has made of it. */
export const ToastStatusBar = () => <StatusBar />;
