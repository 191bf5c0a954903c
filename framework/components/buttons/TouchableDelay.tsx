/*
 * Wraps its children in a `TouchableOpacity` and hands `onPress` on as it is, without a wait of
 * its own.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, TouchableOpacity } from 'react-native';

interface TouchableDelayProps {
  onPress?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
}

export const TouchableDelay = ({ onPress, children }: TouchableDelayProps) => (
  <TouchableOpacity onPress={onPress}>{children}</TouchableOpacity>
);
