import type { SamePort } from './port';

export type Port = SamePort<typeof import('./developer-choices'), typeof import('./developer-choices.web')>;

const ENV_NAME = 'envName';
const DEV_MENU = 'devMenu';

/** For as long as the visit lasts, whatever is cleared and loaded again meanwhile. */
const keep = async (name: string, choice: string) => sessionStorage.setItem(name, choice);

/** A browser that forbids storage has kept none. */
function readChoice(name: string) {
  try {
    return sessionStorage.getItem(name) ?? undefined;
  } catch {
    return undefined;
  }
}

export const chosenEnvName = readChoice(ENV_NAME);

export const setEnv = (name: string) => keep(ENV_NAME, name);

const isAskedFor = new URLSearchParams(location.search).get(DEV_MENU) === 'true';
if (isAskedFor) keep(DEV_MENU, 'true').catch(() => {});
export const asksForDevMenu = isAskedFor || readChoice(DEV_MENU) === 'true';
