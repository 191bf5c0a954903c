import { readdirSync, readFileSync } from 'node:fs';
import { brokenScripts } from './broken-scripts.ts';
import { numberFor } from './number-for.ts';
import { sign } from './sign.ts';

const folder = new URL('./scripts/', import.meta.url);

/** Each file of `scripts/` draws the type of component that it is named after. */
const scripts = new Map([
  ...readdirSync(folder).map((file): [type: string, script: string] => {
    const type = file.replace('.js', '');
    const purpose = type === 'Framework' ? 'framework' : `component ${type}`;
    return [type, sign(readFileSync(new URL(file, folder), 'utf8'), purpose)];
  }),
  ...Object.entries(brokenScripts),
]);

/** Devices keep the script of a type for good, so a script that was changed here gets another number. */
export const typeIdOf = (type: string): number => numberFor(type + (scripts.get(type) ?? ''));

/** Scripts by the names of their files at the service. */
export const scriptFiles = new Map(
  [...scripts].map(([type, script]) => [`${type}-${typeIdOf(type)}.js`, script]),
);

const fileNames = new Map(
  [...scripts.keys()].map((type) => [typeIdOf(type), `${type}-${typeIdOf(type)}.js`]),
);

/** Runs once in each app, before a page is drawn, and makes more types of components known. */
export const framework = fileNames.get(typeIdOf('Framework'));

/** Some types have none: the app knows by itself how to draw them. */
export const fileNameFor = (typeId: number): string | undefined => fileNames.get(typeId);
