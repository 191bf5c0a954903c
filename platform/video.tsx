import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsInView } from './navigation';
import { fitOf } from './video-fit';

export interface VideoHandle {
  /** Shows the film alone, with the device's own controls. */
  enterFullScreen: () => void;
  /** To a time in seconds. */
  seek: (time: number) => void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  url: string;
  paused?: boolean;
  muted?: boolean;
  /** Begins anew at its end. */
  repeat?: boolean;
  resizeMode?: string;
  accessibilityLabel?: string;
  /** Tells the length in seconds. */
  onLoad?: (length: number) => void;
  /** Tells the time in seconds, at least once a second. */
  onProgress?: (time: number) => void;
  /**
   * The film stands still though nobody has paused it: it is over, or missing, or a browser doesn't let it begin by
   * itself. The owner pauses it now, so that it can be played again.
   */
  onStop?: () => void;
  onFullScreenExit?: () => void;
}

/** A film that fills its place. It rests while its screen is out of view. */
export function Video({
  ref,
  url,
  paused = false,
  muted = false,
  repeat = false,
  resizeMode,
  accessibilityLabel,
  onLoad,
  onProgress,
  onStop,
  onFullScreenExit,
}: VideoProps) {
  const view = useRef<VideoView>(null);
  // Phones take no address with a space in it.
  const player = useVideoPlayer(url.replaceAll(' ', '%20'));
  const plays = useIsInView() && !paused;
  const [isFull, setFull] = useState(false);
  const tellsTime = Boolean(onProgress);

  useImperativeHandle(ref, () => ({
    enterFullScreen: () => void view.current?.enterFullscreen(),
    seek(time) {
      player.currentTime = time;
    },
  }));
  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    player.timeUpdateEventInterval = tellsTime ? 1 : 0;
  }, [player, repeat, muted, tellsTime]);
  useEffect(() => {
    if (plays) player.play();
    else player.pause();
  }, [player, plays]);
  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onStop?.());
  useEventListener(player, 'playToEnd', () => {
    if (repeat) return;
    player.currentTime = 0;
    onStop?.();
  });

  return (
    <VideoView
      ref={view}
      player={player}
      contentFit={fitOf(resizeMode)}
      nativeControls={isFull}
      accessibilityLabel={accessibilityLabel}
      onFullscreenEnter={() => setFull(true)}
      onFullscreenExit={() => {
        setFull(false);
        onFullScreenExit?.();
      }}
      style={styles.film}
    />
  );
}

const styles = StyleSheet.create({ film: { width: '100%', height: '100%' } });
