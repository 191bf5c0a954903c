import { getItem, setItemAsync } from 'expo-secure-store';

/** An area of its own: the choice outlives the clearing that follows it. */
const area = { keychainService: 'Environment' };
const NAME = 'name';

/** Read in one go: the start can't wait for it. */
export const chosenEnvName = getItem(NAME, area) ?? undefined;

/** Chooses the environment that the app runs with from its next start on. */
export const setEnv = (name: string): Promise<void> => setItemAsync(NAME, name, area);

/** Whether the menu is to be there in a build that doesn't show it by itself. */
export const asksForDevMenu: boolean = false;
