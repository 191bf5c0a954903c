import { ModalProvider } from '@framework/app-shell/modals';
import { useNavigator } from '@framework/app-shell/router';
import { NavigatorProvider } from '@framework/app-shell/router/contexts';
import type { ScreenSettings } from '@framework/app-shell/router/RouteScreen';
import { Fragment, type ReactNode } from 'react';
import type { WebShellParts } from './parts';
import { WebShellProvider } from './WebShellProvider';

/** Draws the parts around all screens. They find there what a screen finds around itself. */
export const makeFrame =
  (parts: WebShellParts, { screenWrap: Wrap = Fragment, failure }: ScreenSettings) =>
  ({ children }: { children?: ReactNode }) => (
    <Wrap>
      <NavigatorProvider value={useNavigator()}>
        <ModalProvider screenWrap={Wrap} failure={failure}>
          <WebShellProvider {...parts} failure={failure}>
            {children}
          </WebShellProvider>
        </ModalProvider>
      </NavigatorProvider>
    </Wrap>
  );
