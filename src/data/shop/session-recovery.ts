import type { CommerceCloudDataSource } from '@framework/adapters/commerce-cloud';
import { isChosenGift } from '@framework/adapters/commerce-cloud/contents';
import { isRefusal, isUnauthorized } from '@framework/adapters/commerce-cloud/failures';
import type { Path } from '@framework/adapters/commerce-cloud/paths';
import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { isListOf, parseAs } from '@framework/adapters/shapes';
import type { Constructor } from '@framework/commerce';
import type { CommerceCart, CommerceSessionToken } from '@framework/commerce/records';
import { clearAll } from '@platform/cookies';
import { logError } from '@src/common/log-error';
import { isString } from '@src/common/values';
import { RNCache } from './bag-cache';
import { getEmailPassword, removeCredentials } from './credentials';
import { Events } from './events';
import { sfDenormalizer } from './mapping';

const cache = RNCache.getInstance();

/**
 * Leads the shopper on when their session has ended: a customer is signed in again, a guest becomes a new one
 * who gets a copy of the bag. When a request gets no answer, the whole of it fails: the old session stays, and
 * the next request begins anew.
 */
export const SessionRecoveryMixin = <Base extends Constructor<CommerceCloudDataSource>>(base: Base) =>
  class extends base {
    /** By ids that screens may still name, those that have taken their places. */
    private readonly successors = new Map<string, string>();

    protected override async recoverSession(
      ended: CommerceSessionToken,
      other?: CommerceSessionToken,
    ): Promise<CommerceSessionToken> {
      if (!isGuestWithToken(ended)) return this.relogin();
      const guest = other ?? (await this.createGuestToken());
      const basketId = await cache.get('basketId');
      if (basketId) {
        const copyId = await this.addReferenceBasket(guest, ended, basketId);
        if (copyId) this.replaceId(basketId, copyId);
        cache.set('basketId', copyId);
      }
      this.replaceId(ended.token.customer_id, guest.token.customer_id);
      return guest;
    }

    /** Signs the customer in again with what they typed the last time. */
    async relogin(): Promise<CommerceSessionToken> {
      const credentials = await getEmailPassword();
      try {
        if (credentials) return await this.createLoginToken(credentials.email, credentials.password);
      } catch (failure) {
        // Here, this status means a wrong password.
        if (!isRefusal(failure) && !isUnauthorized(failure)) throw failure;
        logError(`Login Failed: ${failure}`);
      }
      // Before the guest has cookies of their own: by the customer's, a photo network would let anybody in.
      await clearAll().catch(logError);
      const guest = await this.createGuestToken();
      await removeCredentials().catch(logError);
      Events.SIGNED_OUT.emit();
      return guest;
    }

    /** Copies the bag of an ended session to a new guest, and tells its id there. */
    async addReferenceBasket(
      guest: CommerceSessionToken,
      ended: CommerceSessionToken,
      basketId: string,
    ): Promise<string | undefined> {
      const baskets = this.basketsOf(guest);
      let copyId: string;
      try {
        copyId = (await baskets.copy(sfDenormalizer.referenceBasket(ended, basketId))).basket_id;
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
        return undefined;
      }
      const codes = parseAs(isListOf(isString), await cache.get('couponCodes'));
      for (const code of codes ?? []) {
        await baskets.addCoupon(copyId, code).catch((failure) => {
          // A coupon may have run out in the meantime.
          if (!isRefusal(failure)) throw failure;
        });
      }
      await baskets.addGifts(copyId, parseAs(isListOf(isChosenGift), await cache.get('chosenGifts')) ?? []);
      Events.GUEST_CART.emit();
      return copyId;
    }

    protected override keepCart(cart: CommerceCart): CommerceCart {
      cache.set('couponCodes', JSON.stringify(cart.promos?.map(({ code }) => code)));
      return super.keepCart(cart);
    }

    protected override resolvePath(path: Path, session: CommerceSessionToken): string {
      return super
        .resolvePath(path, session)
        .replace(/[^/?]+/g, (segment) => this.successors.get(segment) ?? segment);
    }

    private replaceId(old: string, next: string): void {
      for (const [id, successor] of this.successors) {
        if (successor === old) this.successors.set(id, next);
      }
      this.successors.set(old, next);
    }
  };
