/*
 * Plays the film of a page and shows its progress in a bar that is also the button for pausing.
 * The pause belongs to the parent and is changed through setPaused, while length and time are
 * reported by the player and kept here. The film runs only while its page is in view and not
 * paused.
 */
import { Video, type VideoHandle } from '@platform/video';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { BackgroundContainer } from './content-page';
import { ProgressBar } from './ProgressBar';

interface PageFilmProps extends BackgroundContainer {
  isActive: boolean;
  isPaused: boolean;
  setPaused: (isPaused: boolean) => void;
}

/** The film behind a page, and how much of it has passed. It begins anew whenever its page comes back. */
export function PageFilm({ media, progressBarContainerStyle, isActive, isPaused, setPaused }: PageFilmProps) {
  // autoPlay is taken out so that it isn't passed to the player with the other settings. The
  // parent has already made its first pause state from it.
  const { src = '', settings: { showProgressBar = true, autoPlay: _, ...settings } = {} } = media ?? {};
  const film = useRef<VideoHandle>(null);
  const [videoLength, setLength] = useState(0);
  const [currentTime, setTime] = useState(0);
  // Winds back when the page goes out of view, so that the film already stands at its beginning
  // when the page returns.
  useEffect(() => {
    if (!isActive) film.current?.seek(0);
  }, [isActive]);
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <Video
          {...settings}
          ref={film}
          url={src}
          paused={!isActive || isPaused}
          onLoad={setLength}
          onProgress={setTime}
          onStop={() => setPaused(true)}
        />
      </View>
      {showProgressBar && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={isPaused ? 'Play' : 'Pause'}
          style={[styles.progress, progressBarContainerStyle]}
          onPress={() => setPaused(!isPaused)}
        >
          <ProgressBar videoLength={videoLength} currentTime={currentTime} />
        </TouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  progress: {
    position: 'absolute',
    bottom: 0,
    zIndex: 100,
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    // Room for a finger.
    paddingTop: 22,
  },
});
