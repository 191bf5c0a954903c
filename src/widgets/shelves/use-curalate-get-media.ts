import { useAnswer } from '@framework/use-answer';
import { logError } from '@src/common/log-error';
import { fetchCuralateImages } from '@src/data/customer-photos';
import type { ImageURISource } from 'react-native';

/** Photos in which customers wear a product. None while they come, and none when they can't. */
export function useCuralateGetMedia(productId: string): ImageURISource[] {
  const { value } = useAnswer(
    async () => ({ productId, photos: await fetchCuralateImages(productId) }),
    [productId],
    logError,
  );
  return value?.productId === productId ? value.photos : [];
}
