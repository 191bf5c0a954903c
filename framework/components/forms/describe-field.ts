import type { AccessibilityProps } from 'react-native';

export interface FieldDescription {
  label?: string;
  required: boolean;
  error?: string;
  /** Of the line that shows the error. */
  errorId: string;
}

/** What a screen reader says of a field when it gets there. */
export const describeField = ({ label, error }: FieldDescription): AccessibilityProps => ({
  'aria-label': label,
  accessibilityHint: error,
});
