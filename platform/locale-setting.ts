/** The locale that is set apart from the languages; Android has none. */
export const localeSetting = (): string | undefined => undefined;
