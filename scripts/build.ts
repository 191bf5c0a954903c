/*
 * Exports the web app into `dist/site` and reports before and after.
 */
import { exportWebApp } from './web-app.ts';

const folder = 'dist/site';

console.log('Building the app …');
await exportWebApp(folder);
console.log(`The app is in ${folder}`);
