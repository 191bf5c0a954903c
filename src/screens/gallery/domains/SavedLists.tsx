/*
 * Draws a customer's addresses, orders and cards as three groups of the same build. Each hook
 * hands its list to SavedList, which writes one line per item and leaves progress, failure,
 * emptiness and the retry to RecordState.
 */
import type { AsyncState } from '@framework/cellary/async';
import {
  useAccountAddressesInstance,
  useAccountOrdersInstance,
  useAccountPaymentMethodsInstance,
} from '@framework/domains/account';
import { fonts } from '@src/theme/fonts';
import { textStyles } from '@src/theme/styles';
import { StyleSheet, Text, View } from 'react-native';
import { RecordState } from './RecordState';

/**
 * Item is inferred from the list's data, and so types the argument of describe. SavedList asks in
 * addition that items have an id, which becomes the key of the line, so ids must be unique within
 * a list.
 */
interface SavedListProps<Item> {
  name: string;
  list: Pick<AsyncState<unknown>, 'status' | 'failure'> & {
    data: readonly Item[];
    /**
     * The retry after a failure asks for page 0 through this; without actions it does nothing.
     */
    actions?: { fetchMany: (query: { page: number }) => void };
  };
  describe: (item: Item) => string;
}

const SavedList = <Item extends { id: string }>({ name, list, describe }: SavedListProps<Item>) => (
  <View role="group" aria-label={name} style={styles.list}>
    <Text style={[textStyles.common, styles.name]}>{name}</Text>
    {list.data.map((item) => (
      <Text key={item.id} style={textStyles.common}>
        {describe(item)}
      </Text>
    ))}
    <RecordState
      record={list}
      isEmpty={list.data.length === 0}
      loadAgain={() => list.actions?.fetchMany({ page: 0 })}
    />
  </View>
);

/** What the shop keeps for a customer. To be drawn only while there is one. */
export const SavedLists = () => (
  <>
    <SavedList
      name="Addresses"
      list={useAccountAddressesInstance()}
      describe={({ id, address1, city }) => `${id}: ${address1}, ${city}`}
    />
    <SavedList
      name="Orders"
      list={useAccountOrdersInstance()}
      describe={({ id, status }) => `${id}: ${status}`}
    />
    <SavedList
      name="Cards"
      list={useAccountPaymentMethodsInstance()}
      describe={({ paymentCard }) => `${paymentCard?.cardType} ${paymentCard?.maskedNumber}`}
    />
  </>
);

const styles = StyleSheet.create({
  list: { gap: 4, marginVertical: 6 },
  name: { fontFamily: fonts.ghotamBold },
});
