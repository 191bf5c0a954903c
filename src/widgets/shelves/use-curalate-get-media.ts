import { logError } from '@src/common/log-error';
import { fetchCuralateImages } from '@src/data/customer-photos';
import { useEffect, useState } from 'react';
import type { ImageURISource } from 'react-native';

/** Photos in which customers wear a product. None while they come, and none when they can't. */
export function useCuralateGetMedia(productId: string): ImageURISource[] {
  const [photos, setPhotos] = useState<ImageURISource[]>([]);
  useEffect(() => {
    let isCurrent = true;
    setPhotos([]);
    fetchCuralateImages(productId)
      .then((found) => isCurrent && setPhotos(found))
      .catch(logError);
    return () => {
      isCurrent = false;
    };
  }, [productId]);
  return photos;
}
