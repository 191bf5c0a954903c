import { Accordion, type AccordionProps } from '@framework/components/Accordion';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { assetsImages, palette, textStyles } from '@src/theme';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { PromoForm } from './PromoForm';
import { PromoList } from './PromoList';
import { usePromoCodes } from './use-promo-codes';

type AccordionLook = Pick<
  AccordionProps,
  | 'titleContainerStyle'
  | 'titleTouchStyle'
  | 'iconFormat'
  | 'openIconImage'
  | 'openIconStyle'
  | 'closedIconImage'
  | 'closedIconStyle'
  | 'plusMinusStyle'
>;

interface PromoAccordionProps extends AccordionLook {
  accordionTitleText?: string;
  accordionTitleStyle?: StyleProp<TextStyle>;
  /** "reverse-row" puts the icon before the title. */
  accordionTitleLayout?: string;
  accordionContentStyle?: StyleProp<ViewStyle>;
  accordionContainerStyle?: StyleProp<ViewStyle>;
  accordionOpenContainerStyle?: StyleProp<ViewStyle>;
  activePromosContainerStyle?: StyleProp<ViewStyle>;
  componentWrapperStyle?: StyleProp<ViewStyle>;
  formFieldContainerStyle?: StyleProp<ViewStyle>;
  promoInputTitle?: string;
}

/** The promo codes of the bag. While it has none, the shopper can add one. */
export function PromoAccordion({
  accordionTitleText = TLi18n.string(keys.cart.haveAPromo),
  accordionTitleStyle,
  accordionTitleLayout,
  accordionContentStyle,
  accordionContainerStyle,
  accordionOpenContainerStyle,
  activePromosContainerStyle,
  componentWrapperStyle,
  formFieldContainerStyle,
  promoInputTitle,
  titleContainerStyle,
  ...look
}: PromoAccordionProps) {
  const promos = useSelector(cartSelectors.getActivePromo);
  const { isRemoving, declinedCode, apply, clear } = usePromoCodes();
  return (
    <View style={[styles.wrapper, componentWrapperStyle]}>
      {promos.length > 0 ? (
        <PromoList
          promos={promos}
          isRemoving={isRemoving}
          onClear={clear}
          style={activePromosContainerStyle}
        />
      ) : (
        <Accordion
          state={declinedCode ? 'open' : 'closed'}
          title={accordionTitleText}
          titleTextStyle={[textStyles.common, accordionTitleStyle]}
          titleTouchStyle={styles.title}
          iconFormat="image"
          openIconImage={assetsImages.minus}
          closedIconImage={assetsImages.plus}
          paddingHorizontal={20}
          {...look}
          titleContainerStyle={[
            accordionTitleLayout === 'reverse-row' && styles.iconFirst,
            titleContainerStyle,
          ]}
          contentStyle={accordionContentStyle}
          style={[styles.accordion, accordionContainerStyle]}
          openStyle={accordionOpenContainerStyle}
        >
          <PromoForm
            initialCode={declinedCode}
            onApply={apply}
            title={promoInputTitle}
            style={formFieldContainerStyle}
          />
        </Accordion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: palette.separatorPrimary },
  // The rules around it are those of the wrapper.
  accordion: { borderBottomWidth: 0 },
  title: { minHeight: 80 },
  iconFirst: { flexDirection: 'row-reverse', gap: 12 },
});
