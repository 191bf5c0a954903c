/*
 * Makes a button whose press comes from useBackPress, without bindings.
 */
import { trigger } from '@framework/zones/trigger';
import { useBackPress } from './use-press';

export const BackTrigger = trigger({}, useBackPress, { accessibilityRole: 'button' });
