import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/** The system's alert. Without buttons of the caller's it has one that closes it. */
export const alert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons);
