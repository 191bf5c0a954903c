import type { ScreenSettings } from '@framework/app-shell/router/RouteScreen';
import type { ComponentType, ReactNode } from 'react';
import type { WebShellSource } from './parts';

interface FrameOptions extends ScreenSettings {
  shell?: WebShellSource;
}

/** What is drawn around all screens. Phones have nothing there. */
export const loadFrame = async (
  _options: FrameOptions,
): Promise<ComponentType<{ children?: ReactNode }> | undefined> => undefined;
