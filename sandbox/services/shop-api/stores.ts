/*
 * Finds shops near a place or by id, for requests that carry a token. A search settles on a place,
 * takes the site's shops around it, converts their distances to the unit asked for and then drops
 * those too far away.
 */
import { Hono } from 'hono';
import { placeOfPostalCode, type Store, stores, storesAround } from '../../shop/stores.ts';
import { answer, answerList, refusal } from './answers.ts';
import { authorized, type ShopEnv } from './tokens.ts';

const storeDocument = ({ address, state, postalCode, country, hours, ...store }: Store) => ({
  ...store,
  address1: address,
  state_code: state,
  postal_code: postalCode,
  country_code: country,
  store_hours: hours.join('<br />'),
});

const kilometres = { km: 1, mi: 1.609344 };

/** The shops of brick and mortar. */
export const storesApi = new Hono<ShopEnv>()
  .use(authorized)
  .get('/', (c) => {
    const { latitude, longitude, postal_code = '', max_distance } = c.req.query();
    // Coordinates win over the postal code. They are still text here, so a latitude of '0' counts
    // as given.
    const place =
      latitude && longitude
        ? { latitude: Number(latitude), longitude: Number(longitude) }
        : placeOfPostalCode(c.var.site, postal_code);
    const unit = c.req.query('distance_unit') === 'mi' ? 'mi' : 'km';
    // Without a place the list is empty. The limit applies after conversion, so 16.09344 km passes
    // a limit of 10 mi; a missing, zero or unreadable limit means none.
    const found = (place ? storesAround(c.var.site, place) : [])
      .map((store) => ({
        ...storeDocument(store),
        distance: store.distance / kilometres[unit],
        distance_unit: unit,
      }))
      .filter(({ distance }) => distance <= (Number(max_distance) || Number.POSITIVE_INFINITY));
    return answerList(c, found);
  })
  .get('/:id', (c) => {
    const id = c.req.param('id');
    const store = stores.find((one) => one.id === id);
    if (!store) throw refusal(404, 'StoreNotFoundException', `There is no store '${id}'.`);
    return answer(c, storeDocument(store));
  });
