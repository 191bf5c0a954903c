import { useActivatedRoute } from '@framework/app-shell/router';
import { pipe } from '@framework/cellary/functions';
import { SelectiveContextProvider, withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { View, type ViewProps } from 'react-native';

const tags = ['RoutingZone'];

/** Publishes what the page's address tells. */
const BaseRoutingZone = ({ children, ...props }: ViewProps) => (
  <View {...props} ref={useAnchorRef(props.nativeID)}>
    <SelectiveContextProvider value={useActivatedRoute()} tags={tags}>
      {children}
    </SelectiveContextProvider>
  </View>
);

export const RoutingZone = pipe(BaseRoutingZone, withMediaQuery, withConditional());
