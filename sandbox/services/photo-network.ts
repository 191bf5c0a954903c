import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Service } from '../service.ts';

/** Each is good for one token. */
const codes = new Set<string>();
const tokens = new Set<string>();

export const isNetworkToken = (token = '') => tokens.has(token);

const page = (title: string, content: ReturnType<typeof html>) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
  </head>
  <body style="margin: 40px 20px; font: 16px/1.5 system-ui, sans-serif; text-align: center">
    <h1>${title}</h1>
    ${content}
  </body>
</html>`;

/**
 * A network on which shoppers keep their photos, and the retailer's own server beside it: that one exchanges the codes
 * for tokens, because it alone may know the secret that this takes.
 */
export const photoNetwork: Service = {
  name: 'photo-network',
  paths: ['/photo-network'],
  reset: () => {
    codes.clear();
    tokens.clear();
  },
  app: new Hono()
    .get('/photo-network/oauth/authorize', (c) => {
      const { redirect_uri, state } = c.req.query();
      const code = randomUUID();
      codes.add(code);
      return c.html(
        page(
          'May Solvane see your photos?',
          html`<form action="${redirect_uri}">
            <input type="hidden" name="code" value="${code}">
            <input type="hidden" name="state" value="${state}">
            <button style="padding: 12px 40px; font: inherit">Allow</button>
          </form>`,
        ),
      );
    })
    .get('/photo-network/signed-in', (c) => c.html(page('Back to the app…', html``)))
    .post('/photo-network/oauth/access_token', async (c) => {
      const { code } = await c.req.json<{ code: string }>();
      if (!codes.delete(code)) return c.json({ error_message: 'Invalid code' }, 400);
      const access_token = randomUUID();
      tokens.add(access_token);
      return c.json({ access_token, user_id: 1 });
    }),
};
