import type { Emitter } from '@platform/emitter';
import { screenAppeared, screenDisappeared } from './commands';
import type { ScreenEvent } from './types';

const ofScreen = (events: Emitter<ScreenEvent>) => (componentId: string, run: (event: ScreenEvent) => void) =>
  events.subscribe((event) => {
    if (event.componentId === componentId) run(event);
  });

/** Runs the function whenever the screen comes into view, until the returned function is called. */
export const onScreenAppear = ofScreen(screenAppeared);
/** The same for its leaving view. */
export const onScreenDisappear = ofScreen(screenDisappeared);
