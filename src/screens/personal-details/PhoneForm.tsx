/*
 * Edits the phone number as a picked area code and a typed national number. Both start from the
 * stored number, and a submit joins them into one string again. An icon in the number field opens
 * and closes a tooltip that explains what the number is used for.
 */
import { Form } from '@platform/form';
import { getCurrentRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { areaCodesByRegion } from '@src/widgets/forms/places';
import { defineSchema, regexSchemaPresets } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DetailsFormProps } from './details-form';
import { PhoneTooltip } from './PhoneTooltip';
import { areaCodes, initializeCountry, initializePhone } from './phone';
import { SaveButton } from './SaveButton';

const text = TLi18n.string;
const texts = keys.personalDetails;
/**
 * The country needs no rule here: it comes from a picker and starts with a value.
 */
const schema = defineSchema({ phone: regexSchemaPresets().phone3 });

export function PhoneForm({ account: { phoneMobile }, save }: DetailsFormProps) {
  // Lives here because the icon that toggles it belongs to the field, while the tooltip is its
  // sibling.
  const [isExplained, setExplained] = useState(false);
  // `||` lets an empty country fall back to the current region's code as well, not just a missing
  // one.
  const form = useForm({
    initialValues: {
      country: initializeCountry(phoneMobile) || areaCodesByRegion[getCurrentRegion()],
      phone: initializePhone(phoneMobile),
    },
    schema,
    // The code is sent twice, within the number and by itself: "(+1)" and "2125550123" give
    // phoneMobile "(+1) 2125550123" and country "(+1)".
    onSubmit: ({ country, phone }) => save({ phoneMobile: `${country} ${phone}`, country }),
  });
  return (
    <Form onSubmit={form.submitForm}>
      <FormPicker
        {...form.picker('country')}
        items={areaCodes}
        title={text(texts.countryAreaCode)}
        required
      />
      <View style={styles.explained}>
        <FormTextInput
          {...form.textInput('phone')}
          title={text(texts.phone)}
          required
          keyboardType="phone-pad"
          autoComplete="tel-national"
          returnKeyType="done"
          onSubmitEditing={form.submitForm}
          iconUrl={assetsImages.tooltip}
          iconLabel={text(texts.phoneToolTip)}
          iconPress={() => setExplained(!isExplained)}
        />
        <PhoneTooltip show={isExplained} />
      </View>
      <SaveButton form={form} />
    </Form>
  );
}

const styles = StyleSheet.create({
  // The tooltip floats over what comes below.
  explained: { zIndex: 1 },
});
