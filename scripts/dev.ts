import { spawn } from 'node:child_process';

// Developers have the gallery of components at hand.
process.env.EXPO_PUBLIC_GALLERY = '1';

/** Serves the app with fast refresh. The bundler's server has the sandbox inside. */
const child = spawn('expo', ['start', '--web', '--port', process.env.PORT ?? '8888'], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
child.on('exit', (code) => process.exit(code ?? 1));
