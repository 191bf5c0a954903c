/** The failures of domains are kept as text, whatever was thrown. */
export const failureText = (failure: unknown) => (): string => String(failure);
