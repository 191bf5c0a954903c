/*
 * Shows the sorting options in a sheet and remembers which one is picked until it is applied. A
 * pick only changes the local state; the caller hears of it when the apply action is pressed.
 */
import type { CommerceSortingOption } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChoiceSheet } from './ChoiceSheet';

export interface SortSheetProps {
  title: string;
  options?: readonly CommerceSortingOption[];
  /** Applied where the shopper chooses nothing else. It need not be among the options. */
  start?: CommerceSortingOption;
  /**
   * Draws one option; it has to call choose for a press to count.
   */
  renderOption: (option: CommerceSortingOption, isChosen: boolean, choose: () => void) => ReactNode;
  applyStyle?: StyleProp<ViewStyle>;
  onApply: (option: CommerceSortingOption) => void;
  onClose: () => void;
}

/** The orders that a list can be put in. */
export function SortSheet({
  title,
  options = [],
  start,
  renderOption,
  applyStyle,
  onApply,
  onClose,
}: SortSheetProps) {
  // The start option is read on the first render only, so a later change of that prop doesn't move
  // the choice.
  const [chosen, setChosen] = useState(start);
  // Without a choice there is no apply action at all, so onApply is sure to get an option.
  const apply = chosen && {
    text: TLi18n.string(keys.tessel.button.apply),
    onPress: () => onApply(chosen),
    style: applyStyle,
  };
  return (
    <ChoiceSheet title={title} onClose={onClose} apply={apply}>
      <ScrollView contentContainerStyle={styles.options}>
        {options.map((option) => (
          <Fragment key={option.id}>
            {renderOption(option, option.id === chosen?.id, () => setChosen(option))}
          </Fragment>
        ))}
      </ScrollView>
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({ options: { paddingBottom: 100 } });
