/**
 * Resolves when what nobody waits for is in the way of nothing that somebody waits for. On phones it never is: all code
 * is there from the beginning.
 */
export const untilQuiet = async (): Promise<void> => {};

/** Resolves when the shopper begins to use the page. */
export const untilTouched = untilQuiet;
