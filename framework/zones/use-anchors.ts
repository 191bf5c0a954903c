import { use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { AnchorContext, type AnchorRef } from './AnchorProvider';

export const useAnchorService = () => use(AnchorContext);

/** For the outermost view of a part, which can then be scrolled to by its name. */
export function useAnchorRef(nativeID?: string): AnchorRef {
  const anchor = useRef<HostInstance>(null);
  const { register } = useAnchorService();
  useEffect(() => (nativeID ? register(nativeID, anchor) : undefined), [nativeID, register]);
  return anchor;
}
