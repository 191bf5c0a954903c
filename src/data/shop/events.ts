import type { CommerceCart } from '@framework/commerce/records';
import { Emitter } from '@platform/emitter';

/** Told to the other windows of the app on this device. */
export const BAG_CHANGED = 'bag changed';
export const SHOPPER_CHANGED = 'shopper changed';

/** What happens to the shopper's data without a screen having asked for it. */
export const Events = {
  /**
   * The shop has told the bag anew, whoever has asked for it: a screen of the builder changes it by itself. Nothing when
   * the bag may be another one, and has to be read for it.
   */
  BAG: new Emitter<CommerceCart | undefined>(),
  /** A guest's bag has moved to a new session, where it and its lines have new ids. */
  GUEST_CART: new Emitter(),
  /** The customer could not be signed in again, as after a change of password elsewhere: they are a guest now. */
  SIGNED_OUT: new Emitter(),
};
