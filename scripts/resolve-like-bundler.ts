import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';

/** Node reads the app's modules as they are, once it finds them as the bundler does for browsers. */
export function resolveLikeBundler(): void {
  const root = new URL('..', import.meta.url);
  registerHooks({
    resolve(specifier, context, next) {
      const isAlias = /^@(src|framework|platform)\//.test(specifier);
      if (!isAlias && !specifier.startsWith('.')) return next(specifier, context);
      const path = isAlias ? new URL(specifier.slice(1), root) : new URL(specifier, context.parentURL);
      const found = ['.web.ts', '.ts', '/index.ts']
        .map((ending) => new URL(path.href + ending))
        .find((file) => existsSync(file));
      return next(found?.href ?? specifier, context);
    },
  });
}
