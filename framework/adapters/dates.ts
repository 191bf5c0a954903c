/**
 * Reads a date, with undefined for an absent or empty text instead of an Invalid Date.
 */
export const toDate = (text?: string) => (text ? new Date(text) : undefined);
