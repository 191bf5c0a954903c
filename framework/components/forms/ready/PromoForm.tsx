/*
 * Sets up SingleLineForm with one field for a code, which passes as soon as it isn't blank. Unlike
 * in EmailForm, options are merged within the field: an owner who changes the placeholder keeps
 * the error and the return key.
 */
import { useEdition } from '@framework/components/edition';
import { type FieldOptions, literal, mergeOptions } from '@framework/components/forms/field-options';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { SingleLineForm, type SingleLineFormProps } from './SingleLineForm';

export function PromoForm(props: Omit<SingleLineFormProps, 'fieldsTypes'>) {
  useDeprecationNotice('PromoForm');
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.promoForm;
  const promoCode: FieldOptions = {
    ...literal,
    placeholder: i18n.string(texts.enterPromo),
    error: i18n.string(texts.error),
    returnKeyType: 'go',
  };
  return (
    <SingleLineForm
      {...props}
      fieldsTypes={{ promoCode: 'text' }}
      fieldsOptions={mergeOptions({ promoCode }, props.fieldsOptions)}
    />
  );
}
