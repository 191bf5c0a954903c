import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Service } from '../service.ts';

const root = fileURLToPath(new URL('../', import.meta.url));
/** `scripts/record-films.ts` records them. */
const films = readdirSync(`${root}films`).map((file) => file.replace('.mp4', ''));

/** What a site lets others put into their pages: one film with its controls, called by its name. */
function player(c: Context, id = '') {
  // Some sites put numbers before the name.
  const film = films.find((name) => id.endsWith(name));
  return c.html(
    html`<!doctype html>
      <html lang="en">
        <title>${id}</title>
        <style>
          body { margin: 0; color: #fff; background: #000; font: 16px system-ui, sans-serif }
          video, p { display: block; width: 100%; height: 100vh; margin: 0 }
          p { display: grid; place-items: center }
        </style>
        ${film ? html`<video src="/films/${film}.mp4" controls playsinline></video>` : html`<p>This video isn't available</p>`}
      </html>`,
  );
}

/** Film files, and the players of the sites where others keep theirs. */
export const videos: Service = {
  name: 'videos',
  paths: ['/embed', '/video', '/films'],
  app: new Hono()
    .get('/films/*', serveStatic({ root }))
    .get('/video/embed', (c) => player(c, c.req.query('video_id')))
    .get('/video/:id', (c) => player(c, c.req.param('id')))
    .get('/embed/:id', (c) => player(c, c.req.param('id'))),
};
