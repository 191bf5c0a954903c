import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { View } from 'react-native';
import { type ScreenAddress, useOutlets } from './use-outlets';

interface BravixContentProps extends BlockProps {
  options?: Partial<ScreenAddress>;
}

/** A screen of the hosted builder inside a post. The app's own parts stand where the screen has an outlet for them. */
export const BravixContent = memo(function BravixContent(props: BravixContentProps) {
  const { options = {}, bravixEnvironment, portalComponents = {} } = props;
  const portals = new Map(Object.entries(portalComponents));
  return (
    <View>
      {useOutlets(options, bravixEnvironment).map(({ id, props: { name = '', style } = {} }) => {
        const Portal = portals.get(name);
        return (
          <View key={id} style={style}>
            {Portal && <Portal />}
          </View>
        );
      })}
    </View>
  );
});
