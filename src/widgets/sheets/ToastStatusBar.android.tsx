import { StatusBar } from 'react-native';

/** Under a toast the status bar is the plain one, whatever the screen below has made of it. */
export const ToastStatusBar = () => <StatusBar />;
