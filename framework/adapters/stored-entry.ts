import type { SecureStorage } from '@platform/secure-storage';
import { parseAs } from './shapes';

/** One value on the device, kept as JSON in an area that the system encrypts. */
export function storedEntry<Value>(
  area: SecureStorage,
  key: string,
  isValue: (value: unknown) => value is Value,
) {
  /** Stands in on a device that refuses to store: else each request would start another guest with an empty bag. */
  let unsaved: Value | undefined;
  return {
    async read(): Promise<Value | undefined> {
      if (unsaved) return unsaved;
      try {
        return parseAs(isValue, await area.get(key));
      } catch {
        // What can't be read is as good as gone.
        return undefined;
      }
    },
    async write(value: Value): Promise<void> {
      try {
        await area.set(key, JSON.stringify(value));
        unsaved = undefined;
      } catch (error) {
        console.warn(`The device doesn't store ${key}`, error);
        unsaved = value;
      }
    },
    async remove(): Promise<void> {
      unsaved = undefined;
      await area.remove(key);
    },
  };
}
