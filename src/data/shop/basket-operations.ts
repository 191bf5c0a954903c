import type { CommerceCloudDataSource } from '@framework/adapters/commerce-cloud';
import type {
  ApproachingDiscountsDocument,
  BasketDocument,
  GiftCertificateItemDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { path } from '@framework/adapters/paths';
import type { Constructor } from '@framework/commerce';
import type {
  AddressFormValues,
  CommerceApproachingDiscount,
  CommerceCart,
} from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { Events } from './events';
import { sfDenormalizer, sfNormalizer } from './mapping';

/** What the retailer's bag has beyond that of every shop on the platform. */
export const BasketOperationsMixin = <Base extends Constructor<CommerceCloudDataSource>>(base: Base) =>
  class extends base {
    /** Changes a line, such as the shipment that it belongs to. The result comes without products. */
    updateCartItem(_basketId: string, itemId: string, change: object): Promise<CommerceCart> {
      return this.basketWrite(
        (cart) =>
          this.baskets.change('patch', cart.id, path`/items/${this.lines.idIn(cart, itemId)}`, change),
        (basket) => this.toLeanCart(basket, 'UPDATE CART ITEM DATA SOURCE AT NORMALIZED DATA'),
      );
    }

    /** Adds a gift that the shopper has chosen from an offer. The result comes without products. */
    addBonusItemToCart(
      _basketId: string,
      productId: string,
      offerId: string,
      quantity: number,
    ): Promise<CommerceCart> {
      return this.basketWrite(
        (cart) =>
          this.baskets.addItems(cart.id, [
            {
              product_id: productId,
              bonus_discount_line_item_id: this.lines.idIn(cart, offerId),
              quantity,
            },
          ]),
        (basket) => this.toLeanCart(basket, 'ADD_BONUS_ITEM_TO_CART DATA SOURCE AT NORMALIZED DATA'),
      );
    }

    addPhysicalGiftCardItem(
      _basketId: string,
      productId: string,
      quantity = 1,
      denomination?: number,
      message?: string,
    ): Promise<CommerceCart> {
      return this.basketWrite(({ id }) =>
        this.baskets.addItems(id, [
          { product_id: productId, quantity, c_denomination: denomination, gift_message: message },
        ]),
      );
    }

    /** Adds, changes or removes a gift certificate that is sent by e-mail. */
    setGiftCardItem(
      item: GiftCertificateItemDocument,
      method: 'post' | 'patch' | 'delete',
    ): Promise<CommerceCart> {
      const { gift_certificate_item_id: itemId = '' } = item;
      if (method === 'delete') return this.removeFromCart('gift_certificate_items', itemId);
      return this.basketWrite((cart) =>
        method === 'post'
          ? this.baskets.addGiftCertificate(cart.id, item)
          : this.baskets.changeGiftCertificate(cart.id, {
              ...item,
              gift_certificate_item_id: this.lines.idIn(cart, itemId),
            }),
      );
    }

    async createShipment(basketId: string, address: AddressFormValues, shipmentId: string): Promise<void> {
      const data = {
        shipping_address: sfDenormalizer.getNormalizeAddress(address),
        shipment_id: shipmentId,
      };
      await this.authRequest('post', path`/baskets/${basketId}/shipments`, { data }).catch(logError);
    }

    async fetchApproachingDiscounts(basketId: string): Promise<CommerceApproachingDiscount[]> {
      const { data } = await this.authRequest<ApproachingDiscountsDocument>(
        'get',
        path`/baskets/${basketId}/approaching_discounts`,
      );
      return sfNormalizer.normalizeApproachingDiscounts(data, this.storeCurrencyCode);
    }

    /** A cookie that opens the storefront's checkout with the shopper's bag, as the text of its header. */
    async getSessionCookies(): Promise<string | undefined> {
      const { headers } = await this.authRequest('post', '/sessions');
      // Pages in a browser can read only the second one.
      return [headers['set-cookie'] ?? headers['x-set-cookie']].flat()[0];
    }

    protected override keepCart(cart: CommerceCart): CommerceCart {
      // Without the hook, the bag lacks what the app's screens show of it.
      Events.BAG.emit(this.middleware.fetchCart && cart);
      return super.keepCart(cart);
    }

    protected override forgetCart(): void {
      super.forgetCart();
      Events.BAG.emit(undefined);
    }

    private async toLeanCart(basket: BasketDocument, complaint: string): Promise<CommerceCart> {
      const cart = sfNormalizer.cart(basket, this.storeCurrencyCode);
      if (!cart) throw new Error(complaint);
      return this.runCartHook(basket, cart);
    }
  };
