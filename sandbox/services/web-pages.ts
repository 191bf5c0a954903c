/*
 * Answers any path under `/web-pages` with a page that is made from the request's address alone,
 * so following its links never runs out of pages.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Service } from '../service.ts';

/**
 * Built with `html`, so that the page below takes it in as markup and does not escape it.
 */
const style = html`
  <style>
    body { margin: 0; padding: 24px 20px; color: #333132; background: #f9f7f7; font: 16px/1.5 system-ui, sans-serif }
    h1 { margin: 0 0 16px; font-size: 20px; overflow-wrap: anywhere }
    a { display: block; padding: 12px 0; color: inherit; border-top: 1px solid #e7e3e3 }
  </style>`;

/** Pages of anybody's site. Each tells its own path, and leads to others near and far. */
export const webPages: Service = {
  name: 'web-pages',
  paths: ['/web-pages'],
  app: new Hono().get('/web-pages/:rest{.+}', (c) => {
    const { pathname, search, port } = new URL(c.req.url);
    // From `/web-pages/a` the first three lead to `/web-pages/a/further`, `/web-pages/as` and
    // `/web-pages/a?size=M`. They start from the path without its query, so questions do not pile
    // up.
    const links = {
      'One step deeper': `${pathname}/further`,
      'One more letter': `${pathname}s`,
      'With a question': `${pathname}?size=M`,
      'Another site': `http://127.0.0.1:${port}/web-pages/guest`,
      'A screen of the app': '/web-pages/special',
    };
    return c.html(
      html`<!doctype html>
        <html lang="en">
          <meta name="viewport" content="width=device-width">
          <title>${pathname}</title>
          ${style}
          <h1>${pathname + search}</h1>
          ${Object.entries(links).map(([name, href]) => html`<a href="${href}">${name}</a>`)}
        </html>`,
    );
  }),
};
