import { randomBytes } from 'node:crypto';

/** An id of the kind that the platform gives to whatever it creates. */
export const newId = () => randomBytes(13).toString('hex');
