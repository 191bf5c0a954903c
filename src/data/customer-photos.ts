import { mapEach } from '@framework/map-each';
import { TLNetwork } from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import { env } from '@src/environment';

interface Rendition {
  mediumSquare?: { link: string };
}

interface MediaDocument {
  /** A film has a poster. */
  media: Rendition & { type: string; poster?: Rendition };
}

const { baseURL, datasourceId } = env.app.curalate;
const network = new TLNetwork({ baseURL, paramsSerializer: { encode: encodeURIComponent } });

/** The latest photos in which customers wear the product. */
export async function fetchCuralateImages(productId: string): Promise<{ uri: string }[]> {
  const params = {
    filter: `productId:${productId}`,
    limit: 10,
    locale: 'en-US',
    productMetadata: '',
    sort: 'Latest',
  };
  const { data } = await network.get<{ data?: { items?: MediaDocument[] } }>(`/media/${datasourceId}`, {
    params,
  });
  return mapEach(nullAsAbsent(data).data?.items, ({ media }) => {
    const { mediumSquare } = (media.type === 'video' ? media.poster : media) ?? {};
    return mediumSquare ? [{ uri: mediumSquare.link }] : [];
  }).flat();
}
