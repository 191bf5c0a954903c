/*
 * Turns an image path into a key for the album and a bounded width, and sends the JPEG found
 * there, or 404.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { pictureAt } from '../shop/pictures/album.ts';

const fullWidth = 1000;

/** The shop's image server. It scales to the width that "sw" asks for. */
export const pictures: Service = {
  name: 'pictures',
  paths: ['/images'],
  app: new Hono().get('/images/:room/:file{[\\w-]+\\.jpg}', async (c) => {
    const { room, file } = c.req.param();
    // A missing or unreadable "sw" gives NaN, and that or 0 falls back to 1000. The next line then
    // bounds the rest: 5 becomes 40, and 4000 becomes 1000.
    const asked = Math.round(Number(c.req.query('sw'))) || fullWidth;
    const picture = await pictureAt(`${room}/${file.slice(0, -4)}`, Math.max(40, Math.min(fullWidth, asked)));
    if (!picture) return c.notFound();
    return c.body(picture, 200, { 'Content-Type': 'image/jpeg', 'Cache-Control': 'public, max-age=86400' });
  }),
};
