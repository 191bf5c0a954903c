import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import type { VideoModalSource } from '@framework/engagement/blocks/pictures/use-picture-press';
import { CloseButton } from '@framework/engagement/blocks/press/CloseButton';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { ComingFilm } from './ComingFilm';

interface FilmToShow {
  video: VideoModalSource;
}

/** A film alone. A press closes it. */
export const VideoModal = makeModal<FilmToShow>(
  ({ video: { source, closeIcon = {} }, reject }: FilmToShow & ModalAnswer<void>) => {
    const { color = 'dark', position = 'right' } = closeIcon;
    const close = () => reject();
    return (
      <TouchableWithoutFeedback accessible={false} focusable={false} onPress={close}>
        <View style={styles.ground}>
          <ComingFilm url={source?.src ?? ''} />
          {position !== 'none' && (
            <View style={[styles.header, { alignItems: mapAlignment(position) ?? 'flex-end' }]}>
              <CloseButton color={color} activeOpacity={0.7} hitSlop={15} onPress={close} />
            </View>
          )}
        </View>
      </TouchableWithoutFeedback>
    );
  },
  { navigationOptions: { modalPresentationStyle: 'fullScreen' } },
);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#fff' },
  header: { position: 'absolute', top: 30, zIndex: 10, width: '100%', padding: 10 },
});
