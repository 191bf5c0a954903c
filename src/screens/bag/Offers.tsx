import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import { FEEDS_TAG, Feeds } from '@src/widgets/feeds/Feeds';
import { useState } from 'react';
import { View } from 'react-native';

/** Of a post with a heading and a line. */
const USUAL_HEIGHT = 71;

/** What the magazine has to say to the bag. Nobody loses their bag with it, nor sees it jump when that comes. */
export function Offers() {
  const [room, setRoom] = useState(USUAL_HEIGHT);
  return (
    <FailureBoundary>
      <View style={{ minHeight: room }}>
        <Feeds tags={FEEDS_TAG.BAGBANNER} isInPage handleError={() => setRoom(0)} />
      </View>
    </FailureBoundary>
  );
}
