/** Only Android lets what is on top decide how the status bar looks. */
export const ToastStatusBar = () => null;
