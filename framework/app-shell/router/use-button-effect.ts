import type { ButtonEvent } from '@platform/navigation';
import { useEffect, useEffectEvent } from 'react';
import { useActivatedRoute, useButtons } from './contexts';

/** Runs whenever a button in the bar of this screen is pressed. */
export function useButtonEffect(buttonId: string, effect: (event: ButtonEvent) => void): void {
  const { onPress } = useButtons();
  const { id } = useActivatedRoute();
  const run = useEffectEvent(effect);
  useEffect(() => onPress(buttonId, id, (event) => run(event)), [onPress, buttonId, id]);
}
