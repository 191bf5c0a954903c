import minify from 'metro-minify-terser';

const letters = [...'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/**
 * The same names in the same order for every module, also for the parameters of the function that the bundler wraps around
 * it, which asks to keep them: what looks alike compresses better.
 */
const names = {
  get: (n: number) => `${letters[n % letters.length]}${Math.floor(n / letters.length) || ''}`,
};

export default ({ config, ...module }: Parameters<typeof minify>[0]) =>
  minify({
    ...module,
    reserved: [],
    // A second pass takes away what the first has made needless.
    config: {
      ...config,
      compress: Object.assign({ passes: 2 }, config.compress),
      mangle: { nth_identifier: names },
    },
  });
