import { getRandomValues } from 'expo-crypto';

// The phones' script engine has no source of secure random values, and the uuid package needs one.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues } });
