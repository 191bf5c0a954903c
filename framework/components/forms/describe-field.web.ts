/*
 * Describes a field by ARIA attributes; an empty error still makes it invalid, but points to no
 * line, as none is drawn.
 */
import type { SamePort } from '@platform/port';
import type { FieldDescription } from './describe-field';

export type Port = SamePort<typeof import('./describe-field'), typeof import('./describe-field.web')>;

export const describeField = ({ label, required, error, errorId }: FieldDescription) => ({
  'aria-label': label,
  'aria-required': required,
  'aria-invalid': error !== undefined,
  'aria-describedby': error && errorId,
});
