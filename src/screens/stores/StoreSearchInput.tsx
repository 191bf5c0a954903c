import { getLocale } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

const texts = keys.storeDetails;

interface StoreSearchInputProps {
  /** Gets what was typed, unless that is nothing. */
  submit: (text: string) => void;
  setInputIsFocused: (isFocused: boolean) => void;
}

export function StoreSearchInput({ submit, setInputIsFocused }: StoreSearchInputProps) {
  const inputs = useFormInputs('searchTerm');
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const label = TLi18n.string(getLocale() === 'en-NZ' ? texts.NZ_storeSearchLabel : texts.storeSearchLabel);

  const search = () => {
    Keyboard.dismiss();
    setError(text ? '' : `${TLi18n.string(texts.pleaseEnter)} ${label}`);
    if (text) submit(text);
  };
  return (
    <FormTextInput
      formFieldName="searchTerm"
      inputs={inputs}
      title={label}
      required
      errorsMessage={error}
      disabledValidateOnTouch
      errorIcon={assetsImages.warning}
      value={text}
      overwriteHandleChange
      onChangeText={setText}
      returnKeyType="go"
      onSubmitEditing={search}
      iconUrl={assetsImages.arrow}
      iconLabel={TLi18n.string(keys.chooseYourStore.search)}
      iconPress={search}
      onFocus={() => setInputIsFocused(true)}
      onBlur={() => setInputIsFocused(false)}
      containerStyles={styles.field}
      textInputContainerStyles={styles.box}
      imageStyles={styles.arrow}
    />
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 15, marginHorizontal: 15, marginBottom: 15 },
  box: { borderRadius: 6 },
  arrow: { width: 30, height: 30 },
});
