/*
 * Loads the embedded screen after mounting and draws its layout inside a nested store, with the
 * host that came along with it as context. A failure is logged and doesn't reach the post around
 * it.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import type { BravixContentProps } from '@framework/engagement/blocks/builder/token';
import { messageOf } from '@framework/engagement/errors';
import { PageHostContext } from '@framework/zones/page-host';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CellaryWrapper } from './CellaryWrapper';
import { type EmbeddedScreen, loadScreen } from './load-screen';

/** A screen of the builder in a post. It is loaded once; while it can't be had, its place is empty. */
export const BravixContent = memo(function BravixContent(props: BravixContentProps) {
  // Also stays undefined when loadScreen resolves without a screen, as it does if the screenId or
  // appId is missing.
  const [screen, setScreen] = useState<EmbeddedScreen>();
  // An effect event sees the current props without being a dependency, so the effect can keep its
  // empty list. Props that change later don't load another screen.
  const load = useEffectEvent(() => loadScreen(props));
  useEffect(() => {
    load().then(setScreen, (error) =>
      console.error('An error has occurred', `The following error has occured ${messageOf(error)}`),
    );
  }, []);
  return (
    <View>
      {screen && (
        <CellaryWrapper>
          <PageHostContext value={screen.host}>
            <LayoutBuilder {...screen.layout} />
          </PageHostContext>
        </CellaryWrapper>
      )}
    </View>
  );
});
