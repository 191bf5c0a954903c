import type { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { numberOf } from '@framework/engagement/blocks/number-of';
import { type ComponentRef, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ownOffset, slideAt, type Track } from './slide-at';

/** Milliseconds without a scroll report, after which a row stands still. */
const STANDSTILL = 120;

/** In seconds. */
export interface Autoplay {
  /** Before the first move. */
  autoplayDelay?: number | string;
  autoplayInterval?: number | string;
}

/** Knows which slide a row has come to, leads it around its ends, and moves it by itself if asked to. */
export function useSnapping(track: Track, { autoplayDelay, autoplayInterval }: Autoplay = {}) {
  const { slideCount, step, copies } = track;
  const row = useRef<ComponentRef<typeof HorizontalRow>>(null);
  const offset = useRef(0);
  const [active, setActive] = useState(0);
  /** Moving by itself. The shopper can't scroll meanwhile. */
  const [isGliding, setGliding] = useState(false);
  /** How often another slide has come. */
  const [turns, setTurns] = useState(0);
  const jumpTo = (x: number) => {
    offset.current = x;
    row.current?.scrollTo({ x, animated: false });
  };

  // Slides of another width stand elsewhere.
  const realign = useEffectEvent((start: number) => {
    if (start + active > 0) jumpTo(start + active * step);
  });
  useLayoutEffect(() => realign(copies * step), [copies, step]);

  const standstill = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(standstill.current), []);
  const settleSoon = () => {
    clearTimeout(standstill.current);
    standstill.current = setTimeout(() => {
      setGliding(false);
      // Looks the same, but leaves room on both sides.
      const own = ownOffset(offset.current, track);
      if (own !== offset.current) jumpTo(own);
    }, STANDSTILL);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last report of a row can come after the row has gone.
    if (contentSize.width === 0) return;
    offset.current = contentOffset.x;
    const reached = slideAt(offset.current, track, contentSize.width - layoutMeasurement.width);
    if (reached !== active && !isGliding) setTurns(turns + 1);
    setActive(reached);
    settleSoon();
  };

  const moveOn = useEffectEvent(() => {
    const next = copies > 0 || active < slideCount - 1 ? active + 1 : 0;
    setGliding(true);
    row.current?.scrollTo({ x: (copies + next) * step, animated: true });
    settleSoon();
  });
  const interval = 1000 * numberOf(autoplayInterval);
  const wait = (turns === 0 && 1000 * numberOf(autoplayDelay)) || interval;
  useEffect(() => {
    if (slideCount < 2 || interval <= 0) return;
    const timer = setTimeout(() => {
      setTurns(turns + 1);
      moveOn();
    }, wait);
    return () => clearTimeout(timer);
  }, [slideCount, interval, wait, turns]);

  return { row, active, isGliding, onScroll };
}
