import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useSyncExternalStore } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { useBottomInset } from './bottom-inset';
import { Emitter } from './emitter';
import { useIsInView } from './navigation';

let height = 0;
const changed = new Emitter();

function change(next: number, event: KeyboardEvent) {
  if (next === height) return;
  height = next;
  Keyboard.scheduleLayoutAnimation(event);
  changed.emit();
}

// Only iPhones tell before the keyboard moves. What is told twice changes nothing.
for (const name of ['keyboardWillShow', 'keyboardDidShow'] as const)
  Keyboard.addListener(name, (event) => change(event.endCoordinates.height, event));
for (const name of ['keyboardWillHide', 'keyboardDidHide'] as const)
  Keyboard.addListener(name, (event) => change(0, event));

const readHeight = () => height;

/**
 * How much of the enclosing screen the keyboard covers. It is counted from the lower edge, since nobody knows how far
 * a screen is from the upper one: it may have a bar above it, or be a card that leaves a strip free there.
 */
export function useKeyboardRoom(): number {
  const shown = useSyncExternalStore(changed.subscribe, readHeight, readHeight);
  const inset = useBottomInset();
  const tabBar = use(BottomTabBarHeightContext) ?? 0;
  if (!useIsInView() || shown === 0) return 0;
  // Android leaves the strip below the keyboard out.
  const covered = Platform.OS === 'android' ? shown + inset : shown;
  return Math.max(covered - tabBar, 0);
}
