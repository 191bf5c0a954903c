import { startServer } from '../sandbox/server.ts';
import { endWithParent } from './processes.ts';
import { buildWebApp, webRoot } from './web-app.ts';

endWithParent();
// The demo shop's editors have published pages that need more than this app does.
process.env.EXPO_PUBLIC_DEMO = '1';
console.log('Building the app …');
await buildWebApp();
const { url } = await startServer({ port: Number(process.env.PORT ?? 8888), webRoot });
console.log(`The app is at ${url}`);
