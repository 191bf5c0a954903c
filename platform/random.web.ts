// Browsers have secure random values.
export {};
