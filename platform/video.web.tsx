import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { useIsInView } from './navigation';
import type { SamePort } from './port';
import type { VideoProps } from './video';
import { fitOf } from './video-fit';

export type Port = SamePort<typeof import('./video'), typeof import('./video.web')>;

/** The browser of an iPhone has its own way to show a film alone. */
type PhoneFilm = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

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
  const element = useRef<PhoneFilm>(null);
  const plays = useIsInView() && !paused;

  useImperativeHandle(ref, () => ({
    enterFullScreen() {
      const film = element.current;
      if (!film?.requestFullscreen) film?.webkitEnterFullscreen?.();
      else film.requestFullscreen().catch((error) => console.warn('A film stays in its place', error));
    },
    seek(time) {
      if (element.current) element.current.currentTime = time;
    },
  }));

  const stop = useEffectEvent(() => onStop?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film has to be started as well
  useEffect(() => {
    if (!plays) return element.current?.pause();
    element.current?.play().catch((error: DOMException) => {
      // Aborted by a pause or another film, it isn't refused.
      if (error.name !== 'AbortError') stop();
    });
  }, [plays, url]);

  const exit = useEffectEvent(() => onFullScreenExit?.());
  useEffect(() => {
    const film = element.current;
    film?.addEventListener('webkitendfullscreen', () => exit());
    film?.addEventListener('fullscreenchange', () => {
      film.controls = document.fullscreenElement === film;
      if (!film.controls) exit();
    });
  }, []);

  return (
    <video
      ref={element}
      // Without a time, Safari shows nothing of a film that hasn't begun.
      src={`${url}#t=0.001`}
      muted={muted}
      loop={repeat}
      playsInline
      aria-label={accessibilityLabel}
      onLoadedMetadata={({ currentTarget }) => onLoad?.(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onEnded={onStop}
      style={{ display: 'block', width: '100%', height: '100%', objectFit: fitOf(resizeMode) }}
    />
  );
}
