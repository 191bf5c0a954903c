import type { NetworkResponse, RequestOptions } from '@framework/network';
import { isRefusal } from './failures';
import type {
  BasketDocument,
  CustomerBasketsDocument,
  GiftCertificateItemDocument,
} from './mapping/documents';
import { listOf } from './mapping/list-of';
import { customerPath, type Path, path } from './paths';

type Send = <Data>(method: string, path: Path, options?: RequestOptions) => Promise<NetworkResponse<Data>>;

const hasItems = ({ product_items, gift_certificate_items }: BasketDocument) =>
  listOf(product_items).length + listOf(gift_certificate_items).length > 0;

/** A shopper has one basket. Should there be more, it is the last one with something in it. */
export const chooseBasket = (baskets: readonly BasketDocument[]): BasketDocument | undefined =>
  baskets.findLast(hasItems) ?? baskets[0];

/** The baskets of one session's shopper. */
export class Baskets {
  constructor(private readonly send: Send) {}

  list = async (): Promise<BasketDocument[]> =>
    listOf((await this.send<CustomerBasketsDocument>('get', customerPath('/baskets'))).data.baskets);

  /** Makes an empty basket, or one like another shopper's. */
  create = async (model?: BasketDocument): Promise<BasketDocument> =>
    (await this.send<BasketDocument>('post', '/baskets', { data: model })).data;

  /** Makes a copy of a guest's basket. It lacks the coupons. */
  copy = async (reference: { basket_id: string; customer_id: string }): Promise<BasketDocument> =>
    (await this.send<BasketDocument>('post', '/baskets/reference', { data: reference })).data;

  remove = (id: string) => this.send('delete', path`/baskets/${id}`);

  /** Sends a change to a part of the basket. The answer is the whole basket. */
  change = async (
    method: 'post' | 'put' | 'patch' | 'delete',
    id: string,
    part: string,
    data?: unknown,
    params?: object,
  ): Promise<BasketDocument> =>
    (await this.send<BasketDocument>(method, path`/baskets/${id}` + part, { data, params })).data;

  addItems = (id: string, items: readonly object[]) => this.change('post', id, '/items', items);

  addCoupon = (id: string, code: string) => this.change('post', id, '/coupons', { code });

  /** Greeting and date of delivery are taken only for a certificate that is already there. */
  addGiftCertificate = async (id: string, item: GiftCertificateItemDocument) => {
    const { gift_certificate_items } = await this.change('post', id, '/gift_certificate_items', item);
    const added = gift_certificate_items?.at(-1)?.gift_certificate_item_id;
    const complete = () =>
      this.changeGiftCertificate('patch', id, { ...item, gift_certificate_item_id: added });
    // The bag would look complete without them: what got no answer is sent once more.
    return complete().catch((failure) => {
      if (isRefusal(failure)) throw failure;
      return complete();
    });
  };

  changeGiftCertificate = (method: 'patch' | 'delete', id: string, item: GiftCertificateItemDocument) =>
    this.change(
      method,
      id,
      path`/gift_certificate_items/${item.gift_certificate_item_id ?? ''}`,
      method === 'patch' ? item : undefined,
    );
}
