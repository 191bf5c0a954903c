import { useActivatedRoute } from '@framework/app-shell/router';
import { zone } from '@framework/zones/zone';

/** Publishes what the page's address tells. */
export const RoutingZone = zone({}, () => ({ tags: ['RoutingZone'], value: useActivatedRoute() }));
