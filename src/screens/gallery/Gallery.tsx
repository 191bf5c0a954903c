import { fonts } from '@src/theme/fonts';
import { textStyles } from '@src/theme/styles';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { appWidgets } from './app-widgets';
import { bagWidgets } from './bag-widgets';
import { appPartBlocks } from './blocks/app-parts';
import { basicBlocks } from './blocks/basics';
import { carouselBlocks } from './blocks/carousels';
import { interactiveBlocks } from './blocks/interactive';
import { layoutBlocks } from './blocks/layouts';
import { mediaBlocks } from './blocks/media';
import { productBlocks } from './blocks/products';
import { textBlocks } from './blocks/texts';
import { commerceWidgets } from './commerce-widgets';
import { developerMenus } from './developer-menus';
import { formWidgets } from './form-widgets';
import { generalComponents } from './general-components';
import { kitControls } from './kit-controls';
import { listings } from './listings';
import { orderWidgets } from './order-widgets';
import { readyForms } from './ready-forms';
import { reviewWidgets } from './review-widgets';
import { shelves } from './shelves';
import { storeWidgets } from './store-widgets';

const exhibits = Object.entries({
  ...generalComponents,
  ...kitControls,
  ...commerceWidgets,
  ...bagWidgets,
  ...listings,
  ...appWidgets,
  ...reviewWidgets,
  ...shelves,
  ...storeWidgets,
  ...formWidgets,
  ...readyForms,
  ...orderWidgets,
  ...developerMenus,
  ...basicBlocks,
  ...carouselBlocks,
  ...productBlocks,
  ...textBlocks,
  ...layoutBlocks,
  ...interactiveBlocks,
  ...mediaBlocks,
  ...appPartBlocks,
});

/** All components of the kit, to see them and to try them. Being a list, the page may hold lists. */
export const Gallery = () => (
  <FlatList
    data={exhibits}
    keyExtractor={([name]) => name}
    initialNumToRender={exhibits.length}
    contentContainerStyle={styles.page}
    renderItem={({ item: [name, states] }) => (
      <View role="region" aria-label={name} style={styles.component}>
        <Text role="heading" style={[textStyles.common, styles.name]}>
          {name}
        </Text>
        {Object.entries(states).map(([state, example]) => (
          <View key={state} role="group" aria-label={state} style={styles.state}>
            <Text style={[textStyles.common, styles.caption]}>{state}</Text>
            {example}
          </View>
        ))}
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  page: { padding: 20, gap: 36 },
  component: { gap: 16 },
  name: { fontFamily: fonts.ghotamBold, fontSize: 20 },
  state: { gap: 6 },
  caption: { fontSize: 12, color: '#666' },
});
