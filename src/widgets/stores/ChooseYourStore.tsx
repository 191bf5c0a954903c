import { makeModal, useModals } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { OptionPicker } from '@src/widgets/choices/OptionPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { keyboardShouldPersistTaps } from '@src/widgets/forms/form-options';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { StoreSummary } from './StoreSummary';
import { usePickUpStore } from './use-pick-up-store';
import { useStoreSearch } from './use-store-search';

const texts = keys.chooseYourStore;

/** Lets the shopper find the store in which they pick up. It has no answer: the device keeps what they prefer. */
export const ChooseYourStore = makeModal(({ reject }) => {
  const { dismissAllModals } = useModals();
  const { stores, isSearching, searchByPostalCode, searchAroundShopper } = useStoreSearch();
  const { storeId, chooseStore } = usePickUpStore();
  const [text, setText] = useState('');
  /** What stood in the field at the last search. With another text there is something to search for again. */
  const [searchedText, setSearchedText] = useState<string>();
  const isSearched = searchedText === text;

  const search = useOneAtATime(async (findStores: () => Promise<boolean>) => {
    if (await findStores()) setSearchedText(text);
  });
  const searchText = () => search(async () => !text.trim() || searchByPostalCode(text.trim()));

  return (
    <ChoiceSheet
      title={TLi18n.string(texts.title)}
      onClose={reject}
      apply={{
        text: TLi18n.string(isSearched ? texts.done : texts.search),
        onPress: isSearched ? dismissAllModals : searchText,
      }}
    >
      <SuspenseView loading={isSearching}>
        <ScrollView {...keyboardShouldPersistTaps} contentContainerStyle={styles.page}>
          <BrandText style={styles.notice}>{TLi18n.string(texts.FYI)}</BrandText>
          <BrandText style={styles.warning}>{TLi18n.string(texts.warn)}</BrandText>
          <FormTextInput
            formFieldName="searchValue"
            title={TLi18n.string(texts.field)}
            required
            autoComplete="postal-code"
            returnKeyType="search"
            value={text}
            overwriteHandleChange
            onChangeText={setText}
            onSubmitEditing={searchText}
          />
          <TextButton
            before={TLi18n.string(texts.use)}
            text={TLi18n.string(texts.currentLocation)}
            style={styles.link}
            onPress={() => search(searchAroundShopper)}
          />
          {stores.length > 0 && (
            <OptionPicker
              options={stores}
              selected={stores.find(({ id }) => id === storeId)}
              renderOptionContent={(store) => (
                <StoreSummary store={store} isPreferred={store.id === storeId} />
              )}
              optionContainerStyle={styles.store}
              onSelect={({ id }) => chooseStore(id)}
            />
          )}
        </ScrollView>
      </SuspenseView>
    </ChoiceSheet>
  );
});

const styles = StyleSheet.create({
  page: { padding: 20 },
  notice: { marginBottom: 12, fontFamily: fonts.ghotamMedium, fontSize: 16, lineHeight: 22 },
  warning: { marginBottom: 24, fontSize: 14, lineHeight: 20 },
  link: { alignSelf: 'flex-start', marginBottom: 24 },
  store: { paddingHorizontal: 0 },
});
