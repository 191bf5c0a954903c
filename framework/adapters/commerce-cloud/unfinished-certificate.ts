import { isListOf } from '@framework/adapters/shapes';
import { storedEntry } from '@framework/adapters/stored-entry';
import { isRecord } from '@framework/is-record';
import { thingOf } from './contents';
import { holds } from './failures';
import type { BasketDocument, GiftCertificateItemDocument } from './mapping/documents';
import { listOf } from './mapping/list-of';
import { sessionStorage } from './session-storage';

/**
 * A gift certificate takes two requests. Until both are answered it is noted on the device: when the connection ends
 * between them, half a certificate is in a bag that the shopper was told nothing has come into.
 */
interface UnfinishedCertificate {
  item: GiftCertificateItemDocument;
  basketId: string;
  /** Those that were in the basket before. */
  knownIds: string[];
}

const isString = (value: unknown): value is string => typeof value === 'string';

const isUnfinishedCertificate = (value: unknown): value is UnfinishedCertificate =>
  isRecord(value) && isRecord(value.item) && isString(value.basketId) && isListOf(isString)(value.knownIds);

export const unfinishedCertificate = storedEntry(
  sessionStorage,
  'unfinished-certificate',
  isUnfinishedCertificate,
);

export const certificateIdsIn = (basket?: Pick<BasketDocument, 'gift_certificate_items'>): string[] =>
  listOf(basket?.gift_certificate_items).map(({ gift_certificate_item_id: id = '' }) => id);

/** What has come of it into a basket. In another one than it was meant for, only a half one can be told from others. */
export const findUnfinished = (
  { basket_id, gift_certificate_items }: BasketDocument,
  { item, basketId, knownIds }: UnfinishedCertificate,
): string[] =>
  certificateIdsIn({
    gift_certificate_items: listOf(gift_certificate_items).filter(
      (one) => thingOf(one) === thingOf(item) && (basket_id === basketId || !holds(one, item)),
    ),
  }).filter((id) => !knownIds.includes(id));
