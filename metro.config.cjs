const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.server.enhanceMiddleware = (bundler) => {
  const { sandboxMiddleware } = require('./sandbox/middleware.ts');
  const sandbox = sandboxMiddleware();
  return (request, response, next) => sandbox(request, response, () => bundler(request, response, next));
};

module.exports = config;
