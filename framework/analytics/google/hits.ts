/** By their names in the Measurement Protocol. What is absent isn't sent. */
export type HitParameters = Readonly<Record<string, string | number | undefined>>;

export class Hit {
  constructor(public properties: HitParameters) {}

  set(more: HitParameters): this {
    this.properties = { ...this.properties, ...more };
    return this;
  }
}

type Argument = string | number | boolean | Hit | undefined;

/** A class whose arguments are the named parameters, in this order. An experiment can follow them. */
const hitOf = (fixed: HitParameters, ...names: string[]) =>
  class extends Hit {
    constructor(...values: Argument[]) {
      const parameters = values.flatMap((value, index) =>
        value instanceof Hit
          ? Object.entries(value.properties)
          : [[names[index], typeof value === 'boolean' ? Number(value) : value]],
      );
      super({ ...fixed, ...Object.fromEntries(parameters) });
    }
  };

/** What brought a shopper, by the names that the links of campaigns have for it. */
interface Campaign {
  utm_id?: string;
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
  utm_term?: string;
  utm_content?: string;
}

/** The variant of the app that a shopper sees for a trial. */
export const Experiment = hitOf({}, 'xid', 'xvar');

export const Hits = {
  Event: hitOf({ t: 'event' }, 'ec', 'ea', 'el', 'ev'),
  Exception: hitOf({ t: 'exception' }, 'exd', 'exf'),
  Item: hitOf({ t: 'item' }, 'ti', 'in', 'ip', 'iq', 'ic', 'iv', 'cu'),
  PageView: hitOf({ t: 'pageview' }, 'dh', 'dp', 'dt'),
  ScreenView: hitOf({ t: 'screenview' }, 'an', 'cd', 'av', 'aid', 'aiid'),
  Social: hitOf({ t: 'social' }, 'sa', 'sn', 'st'),
  Timing: hitOf({ t: 'timing' }, 'utc', 'utv', 'utt', 'utl'),
  Transaction: hitOf({ t: 'transaction' }, 'ti', 'ta', 'tr', 'ts', 'tt', 'cu'),
  // These ride on a hit with a type.
  Product: hitOf({}, 'id', 'nm', 'br', 'ca', 'va', 'cc', 'pr', 'qt', 'ps'),
  Promo: hitOf({}, 'id', 'nm', 'cr', 'ps'),
  Impression: hitOf({}, 'id', 'nm', 'list', 'br', 'ca', 'va', 'ps', 'pr'),
  TrafficSource: class extends Hit {
    constructor(from: Campaign) {
      super({
        ci: from.utm_id,
        cs: from.utm_source,
        cm: from.utm_medium,
        cn: from.utm_campaign,
        ck: from.utm_term,
        cc: from.utm_content,
      });
    }
  },
};

/** What was done to the products or promotions of a hit. */
export const Actions = {
  Add: hitOf({ pa: 'add' }),
  Checkout: hitOf({ pa: 'checkout' }, 'cos', 'col'),
  CheckoutOption: hitOf({ pa: 'checkout_option' }, 'cos', 'col'),
  Click: hitOf({ pa: 'click' }, 'pal'),
  Detail: hitOf({ pa: 'detail' }, 'pal'),
  PromoClick: hitOf({ promoa: 'click' }),
  Purchase: hitOf({ pa: 'purchase' }, 'ti', 'ta', 'tr', 'tt', 'ts', 'tcc'),
  Refund: hitOf({ pa: 'refund' }, 'ti', 'ni'),
  Remove: hitOf({ pa: 'remove' }),
};
