export interface StoredEmailCatcherProps {
  onCatch: (email: string) => void;
}

/** Only iOS looks for a field of its own liking. */
export const StoredEmailCatcher = (_: StoredEmailCatcherProps) => null;
