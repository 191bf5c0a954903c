import { Emitter } from '@platform/emitter';
import { untilQuiet } from '@platform/quiet';
import { useSyncExternalStore } from 'react';
import { screenAppeared } from './commands';

const calmed = new Emitter();
let isCalm = false;

const stop = screenAppeared.subscribe(async () => {
  stop();
  await untilQuiet();
  isCalm = true;
  calmed.emit();
});

/** Whether the first screen has all that it shows, so that there is time for what nobody sees. */
export const useCalm = () =>
  useSyncExternalStore(
    calmed.subscribe,
    () => isCalm,
    () => isCalm,
  );
