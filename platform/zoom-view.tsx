import { ReactNativeZoomableView, type ZoomableViewEvent } from '@openspacelabs/react-native-zoomable-view';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { zoomTouches } from './zoom-touches';

interface ZoomViewProps {
  children: ReactNode;
  /** Told of each change between the whole picture and a part of it. */
  onEnlarge: (isEnlarged: boolean) => void;
}

const isPart = (_event: unknown, _gesture: unknown, { zoomLevel }: ZoomableViewEvent) => zoomLevel > 1;
const isWhole = (_event: unknown, _gesture: unknown, { zoomLevel }: ZoomableViewEvent) => zoomLevel <= 1;

/** Two fingers or a double tap enlarge what is in it. While that is whole, a swipe belongs to the row around it. */
export function ZoomView({ children, onEnlarge }: ZoomViewProps) {
  const [isEnlarged, setEnlarged] = useState(false);
  const follow = ({ zoomLevel }: ZoomableViewEvent) => {
    if (zoomLevel > 1 === isEnlarged) return;
    setEnlarged(!isEnlarged);
    onEnlarge(!isEnlarged);
  };
  return (
    <View style={[styles.fill, zoomTouches(isEnlarged)]}>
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
      >
        {children}
      </ReactNativeZoomableView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
