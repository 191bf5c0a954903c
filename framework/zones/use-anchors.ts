import { type RefObject, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { AnchorContext } from './AnchorProvider';

export const useAnchorService = () => use(AnchorContext);

/** For the outermost view of a part, which can then be scrolled to by its name. */
export function useAnchorRef<Host extends HostInstance>(nativeID?: string): RefObject<Host | null> {
  const anchor = useRef<Host>(null);
  const { register } = useAnchorService();
  useEffect(() => (nativeID ? register(nativeID, anchor) : undefined), [nativeID, register]);
  return anchor;
}
