import { loadEnvironment } from '@framework/app-shell/environment';
import { store } from './store';

const selected = loadEnvironment({ store });
if (!selected) throw new Error("Can't find env");

/** The settings of this build, read-only, for the app's own code. The framework has its own view of them. */
export const env = selected;
