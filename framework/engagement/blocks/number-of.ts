/** Editors also write numbers as texts. What is none counts as 0. */
export const numberOf = (value: unknown): number => Number.parseFloat(String(value)) || 0;
