/*
 * Thanks the shopper in a modal with the order's number, arrival date and totals, followed by a
 * sign-up for text alerts. All input is optional, and each missing piece has a fallback. There are
 * two ways out: the button to go on shopping resolves, the close button rejects. A caller that
 * wants the same to follow from both must handle the rejection.
 */
import { makeModal } from '@framework/app-shell/modals';
import { useDialogTitle } from '@platform/dialog-title';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Button } from '@src/widgets/buttons/Button';
import { CloseButton } from '@src/widgets/buttons/CloseButton';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { Icon } from '@src/widgets/Icon';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderTotals } from './OrderTotals';
import { mockAmount, mockTotals } from './samples/totals';
import { TextAlerts } from './TextAlerts';

/**
 * An empty input is enough to open the modal.
 */
interface OrderConfirmationInput {
  /**
   * Each field falls back on its own to a translated text, so a number without a date still shows
   * the number.
   */
  orderSummary?: { orderNumber?: string; arrivalDate?: string };
  /**
   * The types are taken from the props of OrderTotals, so a change there shows up here at compile
   * time.
   */
  orderDetails?: Pick<ComponentProps<typeof OrderTotals>, 'orderTotal' | 'itemsCount'> & {
    /**
     * Handed to OrderTotals as its list.
     */
    order?: ComponentProps<typeof OrderTotals>['list'];
  };
  /** Gets the number that text alerts are to go to. */
  addUsersPhoneNumber?: (phoneNumber: string) => unknown;
}

const texts = keys.orderConfirmation;

/**
 * Takes the place of orderDetails only as a whole. The two aren't merged: details with a total and
 * a count but no order leave the list undefined.
 */
const mockDetails = { order: mockTotals, orderTotal: mockAmount, itemsCount: 2 };

/** Thanks for an order. Resolves when the shopper wants to go on shopping. */
export const OrderConfirmation = makeModal<OrderConfirmationInput>(
  ({ orderSummary, orderDetails = mockDetails, addUsersPhoneNumber, resolve, reject }) => {
    const { order, orderTotal, itemsCount } = orderDetails;
    // The title carries the id from useDialogTitle, which ties it to the dialog as its name. The
    // alerts stand outside the padded view, so neither its background nor its padding reaches
    // them.
    return (
      <ScreenWrapper scroll needInSafeArea>
        <View style={styles.order}>
          <BrandText id={useDialogTitle()} role="heading" style={styles.title}>
            {TLi18n.string(texts.headerTitle)}
          </BrandText>
          <BrandText style={styles.subtitle}>{TLi18n.string(texts.headerSubtitle)}</BrandText>
          <View style={styles.summary}>
            <BrandText>{TLi18n.string(texts.orderNumberTitle)}</BrandText>
            <BrandText style={styles.number}>
              {orderSummary?.orderNumber ?? TLi18n.string(texts.orderNumber)}
            </BrandText>
            <View style={styles.arrival}>
              <Icon icon="calendar" size={20} />
              <BrandText>{TLi18n.string(texts.arrivalDateTitle)}</BrandText>
              <BrandText>{orderSummary?.arrivalDate ?? TLi18n.string(texts.arrivalDate)}</BrandText>
            </View>
          </View>
          <OrderTotals
            list={order}
            orderTotal={orderTotal}
            itemsCount={itemsCount}
            containerStyle={styles.totals}
          />
          <Button
            title={TLi18n.string(texts.continueShopping)}
            style={styles.button}
            onPress={() => resolve()}
          />
          <CloseButton size={20} style={styles.close} onPress={reject} />
        </View>
        <TextAlerts onSignUp={addUsersPhoneNumber} />
      </ScreenWrapper>
    );
  },
);

/**
 * The close button is out of the flow, 26 from the top, and the top padding of 74 keeps the title
 * clear of it. The totals get no side padding because the view around them already has 20.
 */
const styles = StyleSheet.create({
  order: {
    paddingTop: 74,
    paddingBottom: 40,
    paddingHorizontal: 20,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  title: { marginBottom: 8, fontFamily: fonts.ghotamBold, fontSize: 25, lineHeight: 32 },
  subtitle: { marginBottom: 25, fontSize: 15, lineHeight: 22 },
  summary: {
    alignItems: 'center',
    gap: 10,
    paddingVertical: 33,
    paddingHorizontal: 45,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  number: { fontFamily: fonts.ghotamMedium, fontSize: 17, letterSpacing: 2 },
  arrival: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16 },
  totals: { paddingHorizontal: 0 },
  button: { minHeight: 55 },
  close: { position: 'absolute', top: 26, right: 21.5 },
});
