import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** The parts of the built web app whose names tell their content. */
const isHashed = (path: string) => /[.-][0-9a-f]{32}\./.test(path);

/**
 * The files of the built web app, compressed where the build has done so. A path that names no file is one of the
 * app's own, which the page reads; but a script or a picture that is missing has to be missed.
 */
export function webFiles(root: string) {
  const files = (path?: string) =>
    serveStatic({
      root,
      path,
      precompressed: true,
      onFound: (file, c) =>
        c.header('Cache-Control', isHashed(file) ? 'public, max-age=31536000, immutable' : 'no-cache'),
    });
  const app = new Hono();
  app.use(async (c, next) => {
    await next();
    // Else a site could lay the app under its own page, and have shoppers press what they don't see.
    c.header('Content-Security-Policy', "frame-ancestors 'self'");
  });
  app.get('*', files());
  app.get('/_expo/*', (c) => c.notFound());
  app.get('/assets/*', (c) => c.notFound());
  app.get('*', files('index.html'));
  return app;
}
