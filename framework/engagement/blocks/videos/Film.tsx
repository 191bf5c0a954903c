import { Video, type VideoHandle, type VideoProps } from '@platform/video';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { PlayBadge } from './PlayBadge';

export interface FilmProps
  extends Pick<VideoProps, 'url' | 'muted' | 'repeat' | 'resizeMode' | 'accessibilityLabel'> {
  autoPlay?: boolean;
  /** A press shows it alone, and it plays as long as it is. */
  fullscreen?: boolean;
  /** For what stands around the film. */
  leavesPresses?: boolean;
}

/** A film that plays and pauses by a press. */
export function Film({ autoPlay = false, fullscreen = false, leavesPresses = false, ...film }: FilmProps) {
  const [paused, setPaused] = useState(!autoPlay);
  const video = useRef<VideoHandle>(null);
  const pause = () => setPaused(true);
  const press = () => {
    if (fullscreen) video.current?.enterFullScreen();
    setPaused(!fullscreen && !paused);
  };
  return (
    <>
      <Video {...film} ref={video} paused={paused} onStop={pause} onFullScreenExit={pause} />
      {!leavesPresses && (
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
