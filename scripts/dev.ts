import { createRequire } from 'node:module';
import { phoneHost } from '../sandbox/callers.ts';
import { endWithParent } from './processes.ts';

// Developers have the gallery of components at hand.
process.env.EXPO_PUBLIC_GALLERY = '1';
process.env.EXPO_PUBLIC_DEMO = '1';
// The lock file tells which versions go together, not the newest that there are.
process.env.EXPO_NO_DEPENDENCY_VALIDATION = '1';

/** Serves the app with fast refresh. The bundler's server has the sandbox inside. */
const reach = phoneHost ? '--lan' : '--localhost';
process.argv.splice(2, Infinity, 'start', '--web', reach, '--port', process.env.PORT ?? '8888');
// In this process: one of its own would go on when this one is ended.
endWithParent();
createRequire(import.meta.url)('expo/bin/cli');
