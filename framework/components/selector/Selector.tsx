import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { Modal } from '@framework/components/layers/Modal';
import { toldSize } from '@framework/components/told-size';
import { useHandle } from '@framework/components/use-handle';
import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type SelectorItem, SelectorList, type SelectorRowStyles } from './SelectorList';
import { SelectorStyles } from './SelectorStyles';

/** What the owner of the field can do with it. */
export interface SelectorHandle {
  openModal: () => void;
  closeModal: () => void;
  /** Gives what a press on the row of a value does. */
  chooseItem: (value: string) => () => void;
}

interface SelectorProps extends SelectorRowStyles {
  ref?: Ref<SelectorHandle>;
  items?: readonly SelectorItem[];
  /** The field shows this one, whatever is picked. */
  selectedValue?: string;
  onValueChange?: (value: string) => void;
  /** In the field while nothing is chosen. */
  placeholder?: string;
  /** Above the items. */
  title?: string;
  titleAccessibilityLabel?: string;
  renderDropdownArrow?: () => ReactNode;
  renderCloseButton?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  selectButtonStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  modalHeaderStyle?: StyleProp<ViewStyle>;
  modalHeaderTextStyle?: StyleProp<TextStyle>;
}

/** A field that opens a list to pick from. */
export const Selector = forgivingMemo(function Selector({
  ref,
  items = [],
  selectedValue,
  onValueChange,
  placeholder,
  title,
  titleAccessibilityLabel,
  renderDropdownArrow,
  renderCloseButton,
  style,
  selectButtonStyle,
  labelStyle,
  placeholderStyle,
  modalHeaderStyle,
  modalHeaderTextStyle,
  ...rowStyles
}: SelectorProps) {
  const { i18n, keys } = useEdition();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  const pick = (value: string) => () => {
    close();
    onValueChange?.(value);
  };
  useHandle(ref, { openModal: open, closeModal: close, chooseItem: pick });
  const chosen = items.find(({ value }) => value === selectedValue)?.label;
  const listTitle = title || i18n.string(keys.tessel.selector.select);
  const listLabel = titleAccessibilityLabel || listTitle;
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        style={[SelectorStyles.selector, toldSize(selectButtonStyle)]}
        onPress={open}
      >
        {!chosen && placeholder ? (
          <Text style={[SelectorStyles.placeholderStyle, placeholderStyle]}>{placeholder}</Text>
        ) : (
          <Text style={[SelectorStyles.selectorLabel, labelStyle]}>{chosen || title || items[0]?.label}</Text>
        )}
        {renderDropdownArrow ? renderDropdownArrow() : <View style={SelectorStyles.dropdownArrow} />}
      </TouchableOpacity>
      <Modal aria-label={listLabel} visible={isOpen} transparent animationType="fade" onRequestClose={close}>
        <View style={SelectorStyles.modalContainer}>
          <View style={SelectorStyles.modalContent}>
            <View style={[SelectorStyles.modalHeader, modalHeaderStyle]}>
              <Text
                role="heading"
                aria-label={listLabel}
                style={[SelectorStyles.title, modalHeaderTextStyle]}
              >
                {listTitle}
              </Text>
              {renderCloseButton ? (
                renderCloseButton(close)
              ) : (
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityLabel={i18n.string(keys.tessel.selector.close)}
                  style={SelectorStyles.closeButtonContainer}
                  onPress={close}
                >
                  <Text style={SelectorStyles.closeButton}>×</Text>
                </TouchableOpacity>
              )}
            </View>
            <SelectorList {...rowStyles} items={items} selectedValue={selectedValue} onSelectChange={pick} />
          </View>
        </View>
      </Modal>
    </View>
  );
});
