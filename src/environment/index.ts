import { loadEnvironment } from '@framework/app-shell/environment';
import { store } from './store';

const selected = loadEnvironment({ store });
if (!selected) throw new Error("Can't find env");

/** The settings of this build, read-only. */
export const env = selected;
