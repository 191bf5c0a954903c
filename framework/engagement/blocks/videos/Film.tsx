import { CardContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { Video, type VideoHandle, type VideoProps } from '@platform/video';
import { use, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { PlayBadge } from './PlayBadge';

export interface FilmProps
  extends Pick<VideoProps, 'url' | 'muted' | 'repeat' | 'resizeMode' | 'accessibilityLabel'> {
  autoPlay?: boolean;
  /** A press shows it alone, and it plays as long as it is. */
  fullscreen?: boolean;
}

/** A film that plays and pauses by a press. */
export function Film({ autoPlay = false, fullscreen = false, ...film }: FilmProps) {
  const { isCard } = use(CardContext);
  const { playsInCards } = useEdition();
  const [paused, setPaused] = useState(!autoPlay);
  const video = useRef<VideoHandle>(null);
  const pause = () => setPaused(true);
  const press = () => {
    if (fullscreen) video.current?.enterFullScreen();
    setPaused(!fullscreen && !paused);
  };
  const leavesPressToCard = isCard && (autoPlay || !playsInCards);
  return (
    <>
      <Video {...film} ref={video} paused={paused} onStop={pause} onFullScreenExit={pause} />
      {!leavesPressToCard && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={paused ? 'Play' : 'Pause'}
          style={styles.cover}
          onPress={press}
        >
          {paused && <PlayBadge />}
        </TouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
