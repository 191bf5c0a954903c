import { useAnswer } from '@framework/use-answer';
import { logError } from '@src/common/log-error';
import { type AddressSuggestion, loqate } from '@src/data/loqate';
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { AutocompleteInput } from '@src/widgets/forms/AutocompleteInput';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { AddressFormState } from './use-address-form';

/** The field in which a shopper looks for their address. A suggestion fills in the whole form. */
export function AddressInput({ form }: { form: AddressFormState }) {
  const [wasEntered, setEntered] = useState(false);
  const { address1, countryCode } = form.values;
  const { value: suggestions = [] } = useAnswer(
    async () => (address1 ? loqate.search(address1, countryCode) : []),
    [address1, countryCode],
    logError,
  );
  const choose = useOneAtATime(async ({ id }: AddressSuggestion) => {
    const address = await whileBusy(loqate.retrieve(id));
    for (const [name, value] of Object.entries(address)) {
      form.setFieldValue(name, value);
      form.setFieldTouched(name, false);
    }
    form.setManual(true);
  });
  const title = TLi18n.string(keys.inputTitles.address);
  return (
    <AutocompleteInput
      {...form.textInput('address1')}
      // The shopper may leave it for a suggestion.
      formikValidateOnBlur={false}
      title={title}
      aria-label={`${TLi18n.string(keys.accessibility.pleaseEnter)} ${title}`}
      required
      returnKeyType="done"
      autoComplete="off"
      data={suggestions}
      hideResult={!wasEntered}
      keyExtractor={({ id }) => id}
      renderItem={(suggestion) => (
        <Touchable style={styles.suggestion} onPress={() => choose(suggestion)}>
          <Text style={styles.text}>{suggestion.fullAddress}</Text>
        </Touchable>
      )}
      onFocus={() => setEntered(true)}
    />
  );
}

const styles = StyleSheet.create({
  suggestion: {
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: palette.separatorPrimary,
  },
  text: { ...textStyles.common, fontSize: 15, lineHeight: 20 },
});
