import { palette } from '@src/theme';
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from './FormTextInput';

interface AutocompleteInputProps<Item> extends ComponentProps<typeof FormTextInput> {
  /** What the field suggests for its text. */
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** Draws a row, which takes its presses itself. */
  renderItem: (item: Item) => ReactNode;
  hideResult?: boolean;
}

/** A text field of a form with suggestions below it. They stay when the shopper leaves the field for them. */
export function AutocompleteInput<Item>({
  data,
  keyExtractor,
  renderItem,
  hideResult = false,
  ...field
}: AutocompleteInputProps<Item>) {
  const isOpen = !hideResult && data.length > 0;
  return (
    <>
      <FormTextInput
        {...field}
        active={isOpen}
        containerStyles={[field.containerStyles, isOpen && styles.openField]}
      />
      {isOpen && (
        <View style={styles.results}>
          {data.map((item) => (
            <Fragment key={keyExtractor(item)}>{renderItem(item)}</Fragment>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  openField: { marginBottom: 0 },
  results: {
    marginBottom: 28,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: palette.fieldActiveStroke,
    backgroundColor: palette.fieldBackground,
  },
});
