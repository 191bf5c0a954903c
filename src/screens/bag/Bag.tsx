import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { fetchCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { palette } from '@src/theme';
import { CartItemGhost } from '@src/widgets/bag/CartItemGhost';
import { Button } from '@src/widgets/buttons/Button';
import { belowFloatingBar, FloatingBar } from '@src/widgets/frame/FloatingBar';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useArrivalEffect } from '@src/widgets/frame/screen-effects';
import { TitleText } from '@src/widgets/frame/TitleText';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BagContent } from './BagContent';
import { CheckoutBtns } from './CheckoutBtns';
import { Offers } from './Offers';

interface BagProps {
  /** Opened for a look from another screen: it leads back there instead of to the checkout. */
  isMiniCart: boolean;
}

/** The bag, as the shop has it whenever the shopper comes here. */
export function Bag({ isMiniCart }: BagProps) {
  const { dispatch } = useAppStore();
  const navigator = useNavigator();
  const { value: cart, loading, error } = useSelector(cartSelectors.data);
  const items = cart?.items ?? [];
  // The store tells why it has failed.
  const read = () => void fetchCart(dispatch).catch(noop);
  useArrivalEffect(read, [useActivatedRoute().id]);

  const drawContent = () => {
    if (cart) return <BagContent cart={cart} isMiniCart={isMiniCart} />;
    if (error !== undefined) return <ScreenFailure retry={read} />;
    return [1, 2, 3].map((line) => <CartItemGhost key={line} />);
  };
  return (
    <View style={styles.screen}>
      <SuspenseView loading={loading && cart !== undefined}>
        <ScreenWrapper
          needInSafeArea
          fixedComponentTop={
            <HeaderRow style={styles.header}>
              <TitleText numberOfLines={1} accessibilityLiveRegion="polite">
                {TLi18n.string(keys.cart.title, { count: cart?.itemCount ?? 0 }).toUpperCase()}
              </TitleText>
            </HeaderRow>
          }
          scroll
          scrollViewProps={{ style: belowFloatingBar, contentContainerStyle: styles.content }}
        >
          {(cart || error === undefined) && <Offers />}
          {drawContent()}
        </ScreenWrapper>
        {(isMiniCart || items.length > 0) && (
          <FloatingBar bottom={10}>
            {isMiniCart ? (
              <Button
                size="large"
                title={TLi18n.string(keys.cart.miniCartCTA)}
                onPress={() => navigator.pop()}
              />
            ) : (
              <CheckoutBtns items={items} />
            )}
          </FloatingBar>
        )}
      </SuspenseView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { borderBottomColor: palette.separatorPrimary },
  // The last line ends above the bar that floats over it.
  content: { flexGrow: 1, paddingBottom: 85 },
});
