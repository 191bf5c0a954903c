/*
 * Builds the fields for a name and an email address, which RegistrationForm and UpdateNameOrEmail
 * put before their passwords. The names of the fields are also those in the owner's `value` and in
 * the submitted record.
 */
import { emailIn } from '@framework/components/forms/field-kinds';
import type { I18nHelper } from '@framework/i18n';
import type { AccountFields } from './AccountForm';

/**
 * Holds keys for translation, not texts. Both forms pass their own group of keys, so each group
 * needs this shape.
 */
interface PersonTexts {
  firstName: { label: string; error: string };
  lastName: { label: string; error: string };
  emailAddress: { label: string; error: { missing: string; invalid: string } };
}

/** Who someone is. */
export const personFields = (
  text: I18nHelper['string'],
  { firstName, lastName, emailAddress }: PersonTexts,
): AccountFields => ({
  firstName: { type: 'text', label: text(firstName.label), error: text(firstName.error) },
  lastName: { type: 'text', label: text(lastName.label), error: text(lastName.error) },
  emailAddress: {
    type: emailIn(text, emailAddress.error),
    label: text(emailAddress.label),
    error: text(emailAddress.error.invalid),
    keyboardType: 'email-address',
  },
});
