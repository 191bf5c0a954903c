import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import type { BravixContentProps } from '@framework/engagement/blocks/builder/token';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CellaryWrapper } from './CellaryWrapper';
import { loadScreen } from './load-screen';

/** A screen of the builder in a post. It is loaded once; while it can't be had, its place is empty. */
export const BravixContent = memo(function BravixContent(props: BravixContentProps) {
  const [screen, setScreen] = useState<LayoutBuilderObject>();
  const load = useEffectEvent(() => loadScreen(props));
  useEffect(() => {
    load().then(setScreen, (error) => console.error('An error has occurred', error));
  }, []);
  return (
    <View>
      {screen && (
        <CellaryWrapper>
          <LayoutBuilder {...screen} />
        </CellaryWrapper>
      )}
    </View>
  );
});
