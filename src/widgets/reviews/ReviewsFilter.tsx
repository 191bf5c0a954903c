/*
 * Lets the shopper tick values to filter reviews by, working on a draft that starts as a copy of
 * the filter in force. Pressing a menu shows its options in place of the list of menus, and
 * pressing an option adds it to the draft or takes it out. The draft leaves the component through
 * Apply; cancelling or closing drops it. ReviewsFilterModal wraps this as a modal: Apply resolves
 * with the draft, and leaving in another way rejects.
 */
import { makeModal } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { MenuList } from '@src/widgets/MenuList';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { type ReviewFilterOption, type ReviewMenuId, reviewMenus } from './review-filters';

interface ReviewsFilterProps {
  /** The filter in force. */
  preselectedItems?: readonly ReviewFilterOption[];
  /** Gets the whole filter, in the order of the choices. */
  onPress: (filter: ReviewFilterOption[]) => void;
  onClearPress: () => void;
  onClose: () => void;
}

/** A menu of what reviews can be filtered by, and a menu of the values of each. */
export function ReviewsFilter({ preselectedItems = [], onPress, onClearPress, onClose }: ReviewsFilterProps) {
  const [openId, setOpenId] = useState<ReviewMenuId>();
  // The prop is read on the first render alone, so a later change of preselectedItems doesn't
  // touch the ticks.
  const [filter, setFilter] = useState([...preselectedItems]);
  const openMenu = reviewMenus.find(({ id }) => id === openId);
  // Compares ids and not rootId, so an id must be unique across all the menus, not just within its
  // own.
  const isChosen = ({ id }: ReviewFilterOption) => filter.some((option) => option.id === id);
  // An option that is taken out and ticked again goes to the end: from 4, 5 two presses on 4 give
  // 5, 4.
  const toggle = (option: ReviewFilterOption) =>
    setFilter(isChosen(option) ? filter.filter(({ id }) => id !== option.id) : [...filter, option]);

  const clear = {
    text: TLi18n.string(keys.reviews.filterOptions.clear),
    // The draft isn't sent here: the owner is to empty the filter in force in onClearPress. In the
    // modal onClose then rejects, so the waiting caller gets no answer that could replace the
    // cleared filter.
    onPress: () => {
      onClearPress();
      onClose();
    },
  };
  const apply = {
    text: TLi18n.string(keys.button.apply, { count: filter.length }),
    onPress: () => onPress(filter),
  };

  // Apply is left out while nothing is ticked, so onPress doesn't get an empty array. Clear stays
  // if a preselected filter has been unticked down to nothing, since it is then the way to remove
  // it.
  return (
    <ChoiceSheet
      title={TLi18n.string(keys.reviews.filter)}
      headerStyle={styles.header}
      onBack={openMenu && (() => setOpenId(undefined))}
      onClose={onClose}
      clear={filter.length > 0 || preselectedItems.length > 0 ? clear : undefined}
      cancel={{ text: TLi18n.string(keys.button.cancel), onPress: onClose }}
      apply={filter.length > 0 ? apply : undefined}
    >
      <ScrollView>
        {openMenu ? (
          <MenuList
            items={openMenu.options}
            isChosen={isChosen}
            onPress={toggle}
            renderItem={(option, labelStyle) => (
              <>
                <Text style={[labelStyle, styles.option, isChosen(option) && styles.chosen]}>
                  {option.label}
                </Text>
                {isChosen(option) && <Image source={assetsImages.check} style={styles.check} />}
              </>
            )}
          />
        ) : (
          <MenuList
            items={reviewMenus}
            onPress={({ id }) => setOpenId(id)}
            renderLabel={({ id, label }, labelStyle) => (
              <View style={styles.menu}>
                <Text style={labelStyle}>{label}</Text>
                <ChosenLabels options={filter.filter(({ rootId }) => rootId === id)} />
              </View>
            )}
          />
        )}
      </ScrollView>
    </ChoiceSheet>
  );
}

/**
 * An empty list gives false, for which React draws nothing.
 */
const ChosenLabels = ({ options }: { options: readonly ReviewFilterOption[] }) =>
  options.length > 0 && (
    <BrandText style={styles.chosenLabels}>{options.map(({ label }) => label).join(', ')}</BrandText>
  );

interface FilterInput {
  selectedItems?: readonly ReviewFilterOption[];
  onClearPress: () => void;
}

/** Clearing the filter closes it without an answer. */
export const ReviewsFilterModal = makeModal<FilterInput, ReviewFilterOption[]>(
  ({ selectedItems, onClearPress, resolve, reject }) => (
    <ReviewsFilter
      preselectedItems={selectedItems}
      onPress={resolve}
      onClearPress={onClearPress}
      onClose={reject}
    />
  ),
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  menu: { flex: 1, paddingVertical: 12 },
  option: { flex: 1 },
  chosen: { fontFamily: fonts.ghotamMedium },
  check: { width: 18, height: 14 },
  chosenLabels: { color: palette.textSecondary, fontSize: 12, lineHeight: 18 },
});
