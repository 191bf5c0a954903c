import type { LegacyAppConfig } from '@framework/app-shell/legacy/config';
import { DEV_KEEP_SCREEN, LAST_SCREEN_KEY } from '@framework/app-shell/router/last-screen';
import type { ComponentLayout, ScreenEvent } from '@platform/navigation';
import { getItem, setItem } from '@platform/storage';

const isKept = async () => (await getItem(DEV_KEEP_SCREEN)) === 'true';

/** Notes the screen that has come into view, when the developer asked to start there again. */
export async function keepScreen(event: ScreenEvent): Promise<void> {
  try {
    if (await isKept()) await setItem(LAST_SCREEN_KEY, JSON.stringify(event));
  } catch (error) {
    console.error('Cannot get lastScreen from AsyncStorage', error);
  }
}

/** The screen that the app was left on, if it still has it. */
export async function restoreScreen({ screens }: LegacyAppConfig): Promise<ComponentLayout | undefined> {
  try {
    const kept = (await isKept()) && (await getItem(LAST_SCREEN_KEY));
    if (!kept) return undefined;
    const { componentName: name, passProps }: ScreenEvent = JSON.parse(kept);
    return Object.hasOwn(screens, name) ? { name, passProps } : undefined;
  } catch (error) {
    console.warn('Unable to restore screen', error);
    return undefined;
  }
}
