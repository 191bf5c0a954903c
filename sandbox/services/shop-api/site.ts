/*
 * Tells which sites exist and answers with a site's clock offset in two units, both taken from one
 * table so that they agree.
 */
import { Hono } from 'hono';
import { type Site, sites } from '../../shop/skus.ts';
import { answer } from './answers.ts';
import type { ShopEnv } from './tokens.ts';

export const isSite = (text: string): text is Site => text in sites;

/** Hours that the clocks of the site's head office are ahead of UTC. */
const timeZones: Record<Site, number> = { SVAU: 10, SVNZ: 12, SVUS: -8, SVCA: -8 };

const preferences = '/site_preferences/preference_groups/:group/:instance/preferences';

export const siteApi = new Hono<ShopEnv>()
  .get('/site', (c) => {
    const { site } = c.var;
    // Milliseconds here, hours in the preference below: SVUS gives -8 * 3,600,000 = -28,800,000.
    return answer(c, { _type: 'site', id: site, timezone_offset: timeZones[site] * 60 * 60 * 1000 });
  })
  .get(`${preferences}/axMiddlewareServerUtcOffset`, (c) =>
    answer(c, { axMiddlewareServerUtcOffset: timeZones[c.var.site] }),
  );
