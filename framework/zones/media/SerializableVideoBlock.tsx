/*
 * Shows a film in a box as wide as the app's window and picks the player by the address. An
 * address of a known video site is turned into that site's player page and put in a web view; any
 * other goes to `Film`, provided that `isSecureAddress` accepts it. The box itself is rendered
 * either way and keeps its place in the layout, even when no player is mounted in it.
 */
import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { Film, type FilmProps } from '@framework/engagement/blocks/videos/Film';
import { withMediaQuery } from '@framework/responsive';
import { useAppWindow } from '@platform/app-window';
import { isSecureAddress } from '@platform/secure-address';
import { WebView } from '@platform/web-view';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isOfVideoSite, playerAddress } from './player-address';

interface VideoBlockProps extends Omit<FilmProps, 'url' | 'leavesPresses'> {
  source?: { uri?: string | null };
  style?: StyleProp<ViewStyle>;
  /** Width divided by height. */
  ratio?: number;
}

/** Documents also tell lengths as texts. What is neither leaves room. */
function leavesRoom(length: unknown): boolean {
  // A text counts by its leading number: "50%" gives 50 and leaves room, "0%" gives 0 and doesn't.
  if (typeof length === 'string') return Number.parseInt(length, 10) > 0;
  return typeof length !== 'number' || length > 0;
}

/** A film as wide as the app: a file, or one that another site keeps. */
function BaseSerializableVideoBlock({ source, style, ratio, ...film }: VideoBlockProps) {
  const { width } = useAppWindow();
  const box = StyleSheet.flatten(style) ?? {};
  // A ratio wins over the height of the style: 750 wide with a ratio of 2 is 375 high, even if the
  // style says 0. Without a ratio, 200 only stands in for a missing height, so that a height of 0
  // stays 0 and hides the film.
  const height = ratio ? width / ratio : (box.height ?? 200);
  const isShown = [height, box.maxHeight, box.maxWidth].every(leavesRoom) && box.display !== 'none';
  const uri = source?.uri ?? '';
  const { autoPlay, accessibilityLabel } = film;
  return (
    <View style={[box, { width, height }]}>
      {isShown && isOfVideoSite(uri) && (
        <WebView url={playerAddress(uri, film)} title={accessibilityLabel} playsInline autoPlay={autoPlay} />
      )}
      {isShown && !isOfVideoSite(uri) && isSecureAddress(uri) && <Film {...film} url={uri} />}
    </View>
  );
}

export const SerializableVideoBlock = pipe(BaseSerializableVideoBlock, withMediaQuery, withConditional());
