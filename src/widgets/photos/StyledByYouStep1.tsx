/*
 * Makes one tab of each source, with the photos it has so far in a grid. It keeps nothing itself:
 * the open tab and the choice come from `StyledByYou`, and presses go back there. So both are
 * still known when the shopper returns from step 2, which takes this step off the screen.
 */
import { TabbedContainer } from '@framework/components/TabbedContainer';
import type { MediaItem } from '@src/data/photo-submission';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet } from 'react-native';
import { GallerySelector } from './GallerySelector';
import type { OpenedSource } from './use-photo-sources';

interface StyledByYouStep1Props {
  sources: readonly OpenedSource[];
  /**
   * Index into `sources`.
   */
  tab: number;
  onTabPress: (tab: number) => void;
  selectedImages: readonly MediaItem[];
  onImagePress: (image: MediaItem) => void;
}

/** The shopper chooses photos, from as many sources as they like. */
export const StyledByYouStep1 = ({
  sources,
  tab,
  onTabPress,
  selectedImages,
  onImagePress,
}: StyledByYouStep1Props) => (
  <TabbedContainer
    initialIndex={tab}
    onTabSwitch={onTabPress}
    style={styles.container}
    tabContainerStyle={styles.tabs}
    tabs={sources.map(({ title, images = [] }) => ({
      tab: <BrandText style={styles.tab}>{title}</BrandText>,
      activeTab: <BrandText style={[styles.tab, styles.activeTab]}>{title}</BrandText>,
      // A source that hasn't been read, or still needs access, has no `images` and gets an empty
      // grid. The button for access stands outside the tabs, in `ChoiceButtons`.
      renderContent: () => (
        <GallerySelector images={images} selectedImages={selectedImages} onPress={onImagePress} />
      ),
    }))}
  />
);

const styles = StyleSheet.create({
  container: { flex: 1, marginHorizontal: 20 },
  tabs: { marginTop: 20, marginBottom: 42 },
  tab: {
    paddingVertical: 8,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
    fontSize: 15,
    textAlign: 'center',
  },
  activeTab: { borderBottomColor: palette.textPrimary, fontFamily: fonts.ghotamBold },
});
