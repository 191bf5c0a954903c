import { NotificationFeedbackType, notificationAsync } from 'expo-haptics';

export const notifySuccess = (): Promise<void> => notificationAsync(NotificationFeedbackType.Success);

export const notifyError = (): Promise<void> => notificationAsync(NotificationFeedbackType.Error);
