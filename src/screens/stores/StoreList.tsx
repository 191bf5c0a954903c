import { keys, TLi18n } from '@src/i18n';
import { getPreferredStoreId } from '@src/store/account/selectors';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { StoreListItem } from './StoreListItem';
import { shownStores } from './shown-stores';

export function StoreList() {
  const { loading, error, value } = useSelector(shownStores);
  const preferredId = useSelector(getPreferredStoreId);
  if (error !== undefined) {
    return <BrandText style={styles.failure}>{TLi18n.string(keys.errors.generic)}</BrandText>;
  }
  return (
    <View style={styles.container}>
      <SuspenseView loading={loading}>
        <FlatList
          data={value}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <StoreListItem item={item} isPreferred={item.id === preferredId} />}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={styles.list}
        />
      </SuspenseView>
      <View style={styles.fade} />
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  container: { flex: 1 },
  failure: { marginTop: '50%', fontFamily: fonts.ghotamMedium, textAlign: 'center' },
  list: { paddingBottom: 30 },
  separator: { height: 1, backgroundColor: palette.separatorPrimary },
  fade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 30,
    backgroundImage: 'linear-gradient(to top, white, transparent)',
    pointerEvents: 'none',
  },
});
