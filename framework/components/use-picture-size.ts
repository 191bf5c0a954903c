import { useAnswer } from '@framework/use-answer';
import { Image } from 'react-native';

interface Size {
  width: number;
  height: number;
}

interface Picture extends Partial<Size> {
  uri?: string;
}

/** Gives no answer for a picture that can't be measured: it can't be shown either. */
const measure = (uri: string) =>
  new Promise<Size>((resolve) => {
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => {},
    );
  });

/** The natural size of a picture: as told with its address, else measured, else none. */
export function usePictureSize({ uri, width, height }: Picture): Size | undefined {
  const told = width && height ? { width, height } : undefined;
  const unknown = told ? undefined : uri;
  const { value: measured } = useAnswer(() => (unknown ? measure(unknown) : undefined), [unknown]);
  return told ?? measured;
}
