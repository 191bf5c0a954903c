import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value store. It is open to anyone who holds the device: no secrets here. */
export const getItem = (key: string): Promise<string | null> => AsyncStorage.getItem(key);

export const setItem = (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value);

export const removeItem = (key: string): Promise<void> => AsyncStorage.removeItem(key);

export const keys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();

export const clear = (): Promise<void> => AsyncStorage.clear();
