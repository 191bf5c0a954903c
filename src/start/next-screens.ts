/** Phones have the code of all screens from the beginning. */
export const loadNextScreens = (): void => {};
