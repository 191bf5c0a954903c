import { getRandomValues, randomUUID } from 'expo-crypto';

// Of what browsers have for random values that nobody can guess, the phones' script engine has nothing, and packages that
// bring some of it bring only what they need.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: {} });
if (!crypto.getRandomValues) Object.assign(crypto, { getRandomValues });
if (!crypto.randomUUID) Object.assign(crypto, { randomUUID });
