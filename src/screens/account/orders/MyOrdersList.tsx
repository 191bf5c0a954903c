import type { CommerceOrder } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { FlatList, StyleSheet, View } from 'react-native';
import { OrderContent } from './OrderContent';

interface MyOrdersListProps {
  orders: readonly CommerceOrder[];
  onDetailsPress: (orderId: string) => void;
}

export const MyOrdersList = ({ orders, onDetailsPress }: MyOrdersListProps) => (
  <FlatList
    data={orders}
    keyExtractor={({ orderId }) => orderId}
    renderItem={({ item: order }) => (
      <View
        role="group"
        aria-label={TLi18n.string(keys.myOrders.order, { order: order.orderId })}
        style={styles.order}
      >
        <OrderContent order={order} />
        <Touchable style={styles.link} onPress={() => onDetailsPress(order.orderId)}>
          <BrandText style={styles.linkText}>{TLi18n.string(keys.button.orderDetails)}</BrandText>
          <Icon icon="arrowRight" size={16} />
        </Touchable>
      </View>
    )}
    style={styles.list}
  />
);

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingHorizontal: 20 },
  order: { marginBottom: 20, borderWidth: 1, borderColor: palette.separatorPrimary },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
  },
  linkText: { fontFamily: fonts.ghotamMedium, fontSize: 14 },
});
