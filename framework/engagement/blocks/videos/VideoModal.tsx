/*
 * Shows one film on a white ground over the whole screen, with a close button laid over it. A
 * press on the ground and one on the button both end in the same `close`, which rejects the
 * modal's promise.
 */
import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { numberOf } from '@framework/engagement/blocks/number-of';
import type { VideoModalSource } from '@framework/engagement/blocks/pictures/use-picture-press';
import { CloseButton } from '@framework/engagement/blocks/press/CloseButton';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { ComingFilm } from './ComingFilm';

interface FilmToShow {
  video: VideoModalSource;
  /** Else it is as wide as the screen, and in its own shape. */
  fillsScreen: boolean;
}

/** A film alone. A press closes it. */
export const VideoModal = makeModal<FilmToShow>(
  ({ video: { source, closeIcon = {} }, fillsScreen, reject }: FilmToShow & ModalAnswer<void>) => {
    // A position of "none" leaves the button out, and a press on the ground still closes the film.
    const { color = 'dark', position = 'right' } = closeIcon;
    // There is no answer to give, so whoever shows the modal has to catch the rejection.
    const close = () => reject();
    // The height follows from the ratio: at 1.5, a screen 360 wide gives a film 240 high. A ratio
    // of 0, or none, falls back to a square.
    return (
      <TouchableWithoutFeedback accessible={false} focusable={false} onPress={close}>
        <View style={styles.ground}>
          <View style={fillsScreen ? styles.fill : { aspectRatio: numberOf(source?.ratio) || 1 }}>
            <ComingFilm url={source?.src ?? ''} />
          </View>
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
  fill: { flex: 1 },
  ground: { flex: 1, backgroundColor: '#fff' },
  header: { position: 'absolute', top: 30, zIndex: 10, width: '100%', padding: 10 },
});
