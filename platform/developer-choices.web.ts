import type { SamePort } from './port';

export type Port = SamePort<typeof import('./developer-choices'), typeof import('./developer-choices.web')>;

// It lasts as long as the visit, whatever is cleared and loaded again meanwhile.
const visit = sessionStorage;
const ENV_NAME = 'envName';
const DEV_MENU = 'devMenu';

export const chosenEnvName = visit.getItem(ENV_NAME) ?? undefined;

export const setEnv = async (name: string) => visit.setItem(ENV_NAME, name);

if (new URLSearchParams(location.search).get(DEV_MENU) === 'true') visit.setItem(DEV_MENU, 'true');
export const asksForDevMenu = visit.getItem(DEV_MENU) === 'true';
