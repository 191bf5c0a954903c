import { CardContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { isWebPage } from '@framework/engagement/web-page';
import { useAppWindow } from '@platform/app-window';
import { WebView } from '@platform/web-view';
import { memo, use } from 'react';
import { View, type ViewStyle } from 'react-native';
import { embedPage } from './embed-page';
import { Film, type FilmProps } from './Film';
import type { SizedFilm } from './video-box';

export interface FilmBlockProps extends BlockProps, SizedFilm, Omit<FilmProps, 'url' | 'leavesPresses'> {
  align?: { value?: ViewStyle['alignItems'] };
}

/** A film: a file, or one that another site keeps. */
export const VideoBlock = memo(function VideoBlock(props: FilmBlockProps) {
  const { source, width, style, align, containerStyle, accessibilityLabel } = props;
  const { videoBox, playsInCards } = useEdition();
  const { isCard = false } = use(CardContext);
  const window = useAppWindow();
  // Stands after the hooks, which must run in the same order on each render, with a source or
  // without.
  if (!source) return <View />;
  const { src = '' } = source;
  const page = embedPage(src);
  // A width in text, such as "50%", lets the outer view grow with `flex: 1`. One in points
  // doesn't.
  const isShare = typeof width === 'string' && width !== '';
  // In a card, a film that starts by itself, or any film where the edition plays none in cards,
  // leaves presses to what is around it. Outside a card it takes them.
  return (
    <View style={[isShare && { flex: 1 }, containerStyle, align && { alignItems: align.value }]}>
      <View style={[style, videoBox(props, window)]}>
        {page && <WebView url={page} title={accessibilityLabel} />}
        {isWebPage(src) && (
          <Film
            url={src}
            autoPlay={props.autoPlay}
            fullscreen={props.fullscreen}
            muted={props.muted}
            repeat={props.repeat}
            resizeMode={props.resizeMode}
            accessibilityLabel={accessibilityLabel}
            leavesPresses={isCard && (props.autoPlay || !playsInCards)}
          />
        )}
      </View>
    </View>
  );
});
