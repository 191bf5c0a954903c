import { useWebShell } from '@framework/app-shell/web-shell/context';
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { responsiveEnhancer } from '@framework/builder/layout/responsive-enhancer';
import type { DynamicContent } from '@framework/builder/pages/dynamic-content';
import { PageHostProvider } from '@framework/builder/pages/PageHostProvider';
import { useContent } from '@framework/builder/pages/use-content';
import { createHandler, matches, NestedStoreProvider, useComponentStore } from '@framework/cellary';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { BreakpointProvider, type Breakpoints } from '@framework/responsive';
import { HostAction, RouterOpen } from '@framework/zones/actions';
import { dismissAllModals } from '@platform/navigation';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface FrameScreenProps {
  dynamicContent: DynamicContent;
  breakpoints: Breakpoints;
  dataSources: DataSourceTable;
}

interface FrameScreenOptions extends FrameScreenProps {
  style?: StyleProp<ViewStyle>;
  /** What this part of the frame does for its components, by the names of the actions. */
  hostActions?: Readonly<Record<string, (parameter?: unknown) => void>>;
}

const tag = Symbol('frame');

/** A published screen as a part of the frame: it takes the room that it needs, and doesn't scroll. */
export function FrameScreen({
  dynamicContent,
  breakpoints,
  dataSources,
  style,
  hostActions = {},
}: FrameScreenOptions) {
  const { toggleLeftDrawer, toggleRightDrawer } = useWebShell();
  const store = useComponentStore<unknown>({
    createInitialState: () => ({}),
    onInit: (created) => {
      created.registerHandler(
        createHandler(matches(HostAction), ({ payload: { actionName, parameters } }) =>
          hostActions[actionName]?.(parameters[0]),
        ),
      );
      created.registerHandler(
        createHandler(matches(RouterOpen), () => {
          // They would lie over the page that the link leads to, which may be the one below them.
          toggleLeftDrawer(false);
          toggleRightDrawer(false);
          void dismissAllModals();
        }),
      );
    },
  });
  const { content, style: ownStyle, error } = useContent(dynamicContent);
  // For the boundary of the frame, which may offer another try.
  if (error) throw error;
  return (
    <View style={[ownStyle, style]}>
      <BreakpointProvider {...breakpoints}>
        <NestedStoreProvider store={store} tag={tag}>
          <PageHostProvider dataSources={dataSources}>
            <LayoutBuilder {...content} enhancer={responsiveEnhancer} />
          </PageHostProvider>
        </NestedStoreProvider>
      </BreakpointProvider>
    </View>
  );
}
