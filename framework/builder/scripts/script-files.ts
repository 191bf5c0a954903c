import { isCached } from '@framework/downloads/cached-url';
import { cachesFolder, exists, readPackaged, readText, writeText } from '@platform/files';
import { isSigned, type Purpose } from './signature';

async function readStored(path: string, purpose: Purpose) {
  if (!(await exists(path))) return undefined;
  const script = await readText(path);
  // The app may have been closed while it was written, its key replaced since, or the text changed by somebody else.
  return (await isSigned(script, purpose)) ? script : undefined;
}

const orNothing = (reading: Promise<string | undefined>) => reading.catch(() => undefined);

/** The script of a component, kept on the device for good: a changed one is that of a new type. */
export async function load(
  typeId: number,
  purpose: Purpose,
  fetch: () => Promise<string | undefined>,
): Promise<string | undefined> {
  if (!isCached('components')) return fetch();
  const name = `components-${encodeURIComponent(typeId)}`;
  const path = `${cachesFolder}/${name}`;
  const known = (await orNothing(readPackaged(name))) ?? (await orNothing(readStored(path, purpose)));
  if (known !== undefined) return known;
  const script = await fetch();
  if (script !== undefined) {
    await writeText(path, script).catch((error) => console.warn('A script could not be stored', error));
  }
  return script;
}
