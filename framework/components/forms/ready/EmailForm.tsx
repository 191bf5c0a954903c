/*
 * Sets up SingleLineForm with one field, whose text is submitted under the name `email`. Options
 * are joined by name only: an owner who gives any for `email` has to give all that are wanted,
 * placeholder and keyboard included.
 */
import { useEdition } from '@framework/components/edition';
import { literal } from '@framework/components/forms/field-options';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { SingleLineForm, type SingleLineFormProps } from './SingleLineForm';

export function EmailForm(props: Omit<SingleLineFormProps, 'fieldsTypes'>) {
  useDeprecationNotice('EmailForm');
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.emailForm;
  return (
    <SingleLineForm
      {...props}
      fieldsTypes={{ email: 'email' }}
      fieldsOptions={{
        email: {
          ...literal,
          placeholder: i18n.string(texts.placeholder),
          error: i18n.string(texts.error),
          keyboardType: 'email-address',
        },
        ...props.fieldsOptions,
      }}
    />
  );
}
