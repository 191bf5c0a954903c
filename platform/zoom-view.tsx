import { ReactNativeZoomableView, type ZoomableViewEvent } from '@openspacelabs/react-native-zoomable-view';
import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, type PanResponderGestureState, StyleSheet, View } from 'react-native';
import { systemTouches } from './system-touches';

type FollowFingers = (event: GestureResponderEvent, gesture: PanResponderGestureState) => void;

interface ZoomViewProps {
  children: ReactNode;
  /** Told of each change between the whole picture and a part of it. */
  onEnlarge?: (isEnlarged: boolean) => void;
  /** Follows the fingers on the whole picture. Without it a swipe there belongs to the row around it. */
  onMove?: FollowFingers;
  /** The fingers have left the picture, whole or not. */
  onRelease?: FollowFingers;
}

const isPart = (_event: unknown, _gesture: unknown, { zoomLevel }: ZoomableViewEvent) => zoomLevel > 1;
const isWhole = (_event: unknown, _gesture: unknown, { zoomLevel }: ZoomableViewEvent) => zoomLevel <= 1;

/** Two fingers or a double tap enlarge what is in it. */
export function ZoomView({ children, onEnlarge, onMove, onRelease }: ZoomViewProps) {
  const [isEnlarged, setEnlarged] = useState(false);
  const follow = ({ zoomLevel }: ZoomableViewEvent) => {
    if (zoomLevel > 1 === isEnlarged) return;
    setEnlarged(!isEnlarged);
    onEnlarge?.(!isEnlarged);
  };
  return (
    <View style={[styles.fill, systemTouches(isEnlarged || onMove ? 'none' : 'pan-x')]}>
      <ReactNativeZoomableView
        minZoom={1}
        maxZoom={4}
        zoomStep={1}
        disablePanOnInitialZoom
        visualTouchFeedbackEnabled={false}
        animatePin={false}
        onTransform={follow}
        onShouldBlockNativeResponder={isPart}
        onPanResponderTerminationRequest={isWhole}
        onPanResponderMove={(event, gesture, { zoomLevel }) => {
          if (zoomLevel <= 1) onMove?.(event, gesture);
          // The view goes on with the fingers as well.
          return false;
        }}
        onPanResponderEnd={onRelease}
      >
        {children}
      </ReactNativeZoomableView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
