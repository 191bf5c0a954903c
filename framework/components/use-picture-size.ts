import { useEffect, useState } from 'react';
import { Image } from 'react-native';

interface Picture {
  uri?: string;
  width?: number;
  height?: number;
}

/** The natural size of a picture: as told with its address, else measured, else none. */
export function usePictureSize({
  uri,
  width,
  height,
}: Picture): { width: number; height: number } | undefined {
  const [measured, setMeasured] = useState<{ width: number; height: number }>();
  const told = width && height ? { width, height } : undefined;
  const unknown = told ? undefined : uri;
  useEffect(() => {
    if (!unknown) return;
    let isCurrent = true;
    const keep = (width: number, height: number) => {
      if (isCurrent) setMeasured({ width, height });
    };
    // A picture that can't be measured can't be shown either.
    Image.getSize(unknown, keep, () => {});
    return () => {
      isCurrent = false;
    };
  }, [unknown]);
  return told ?? measured;
}
