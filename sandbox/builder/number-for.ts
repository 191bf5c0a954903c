import { createHash } from 'node:crypto';

/** A number of its own for a text, the same at each start. */
export const numberFor = (text: string): number => createHash('sha1').update(text).digest().readUIntBE(0, 4);
