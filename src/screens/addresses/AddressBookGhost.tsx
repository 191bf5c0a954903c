import { Skeleton, type SkeletonBlock } from '@framework/components/Skeleton';
import { keys, TLi18n } from '@src/i18n';
import { ghostColors } from '@src/theme/palette';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { StyleSheet, View } from 'react-native';

const texts = keys.addressBookComponent;

const addressBlocks: SkeletonBlock[] = [
  { width: 59, height: 15 },
  { y: 22, width: 87, height: 17 },
  { y: 42, width: 131, height: 17 },
  { y: 62, width: 179, height: 17 },
  { y: 82, width: 161, height: 17 },
];

/** Stands for the saved addresses while they are read again. */
export const AddressBookGhost = () => (
  <View aria-busy style={styles.list}>
    {['first', 'second'].map((row) => (
      <View key={row}>
        <Skeleton width={350} height={125} blocks={addressBlocks} {...ghostColors} />
        <View style={styles.buttons}>
          <ButtonSmall disabled text={TLi18n.string(texts.btnDelete)} />
          <ButtonSmall disabled text={TLi18n.string(texts.btnEdit)} />
        </View>
      </View>
    ))}
    <Skeleton width={350} height={23} blocks={[{ width: 142, height: 23 }]} {...ghostColors} />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 30, padding: 20 },
  buttons: { flexDirection: 'row', gap: 8 },
});
