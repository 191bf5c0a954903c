import type { BlockProps } from '@framework/engagement/blocks/props';
import { OptionalPart } from '@framework/engagement/OptionalPart';
import { memo } from 'react';
import { View } from 'react-native';
import { type ScreenAddress, useOutlets } from './use-outlets';

interface BravixContentProps extends BlockProps {
  options?: Partial<ScreenAddress>;
}

/** A screen of the hosted builder in a post, with parts of the app in its outlets. One that fails is missing. */
export const BravixContent = memo(function BravixContent(props: BravixContentProps) {
  const { options = {}, bravixEnvironment, portalComponents = {} } = props;
  const portals = new Map(Object.entries(portalComponents));
  return (
    <View>
      {useOutlets(options, bravixEnvironment).map(({ id, props: { name = '', style } = {} }) => {
        const Portal = portals.get(name);
        return (
          <View key={id} style={style}>
            <OptionalPart>{Portal && <Portal />}</OptionalPart>
          </View>
        );
      })}
    </View>
  );
});
