import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import { useDialogTitle } from '@platform/dialog-title';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

export interface RefineHeaderProps {
  /** "drilldown" for filters on two levels, whose own header is lower; anything else for sections that open. */
  filterType?: string;
  /** Closes with a cross instead of a word. */
  headerWithCancelButton?: boolean;
  modalHeaderStyle?: StyleProp<ViewStyle>;
  modalHeaderTextStyle?: StyleProp<TextStyle>;
  /** Of the button with the word. */
  modalCancelStyle?: StyleProp<ViewStyle>;
}

interface OpenedHeaderProps extends RefineHeaderProps {
  title: string;
  onClose: () => void;
}

/** The title of a list over the listing, and the way back. */
export function RefineHeader({
  title,
  onClose,
  filterType,
  headerWithCancelButton = false,
  modalHeaderStyle,
  modalHeaderTextStyle,
  modalCancelStyle,
}: OpenedHeaderProps) {
  const { i18n, keys } = useEdition();
  const cancel = i18n.string(keys.tessel.productIndex.cancel);
  return (
    <View
      style={[ProductIndexStyles.modalHeader, filterType === 'drilldown' && styles.low, modalHeaderStyle]}
    >
      <Text
        id={useDialogTitle()}
        role="heading"
        style={[ProductIndexStyles.modalHeaderText, modalHeaderTextStyle]}
      >
        {title}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={cancel}
        activeOpacity={headerWithCancelButton ? 0.7 : undefined}
        hitSlop={headerWithCancelButton ? 10 : undefined}
        onPress={onClose}
        style={
          headerWithCancelButton ? styles.cross : [ProductIndexStyles.modalHeaderClose, modalCancelStyle]
        }
      >
        {headerWithCancelButton ? (
          <Image source={pictures.close} style={styles.crossIcon} />
        ) : (
          <Text style={ProductIndexStyles.modalHeaderCloseText}>{cancel}</Text>
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  low: { height: 50, paddingTop: 0 },
  // Without a top it is centred, as the title is.
  cross: { position: 'absolute', right: 21.5 },
  crossIcon: { width: 12, height: 12 },
});
