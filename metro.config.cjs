/**
 * Adapts the default bundler setup in three places: how packages are resolved, how the output is
 * minified and joined, and what the development server answers.
 */
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Packages that come in several versions of the language are taken in the newest, which is the smallest.
config.resolver.unstable_conditionNames = ['es2015', ...(config.resolver.unstable_conditionNames ?? [])];

config.transformer.minifierPath = require.resolve('./scripts/minifier.ts');

const { customSerializer: serialize } = config.serializer;
config.serializer.customSerializer = async (...input) => {
  const [, , { transformOptions }, { dev }] = input;
  const bundle = await serialize(...input);
  // Chunks are joined only in a production build for the web, and other bundles pass unchanged.
  if (dev || transformOptions.platform !== 'web') return bundle;
  return require('./scripts/join-chunks.ts').joinChunks(bundle);
};

config.server.enhanceMiddleware = (bundler) => {
  const { sandboxMiddleware } = require('./sandbox/middleware.ts');
  const sandbox = sandboxMiddleware();
  // The sandbox sees a request first, and the bundler gets what it passes on.
  return (request, response, next) => sandbox(request, response, () => bundler(request, response, next));
};

module.exports = config;
