import { getRandomValues, randomUUID } from 'expo-crypto';

// Of what browsers have for random values that nobody can guess, the phones' script engine has nothing.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues, randomUUID } });
