/*
 * Checks withHost as a replacer of JSON.stringify, on values that get the host and one that
 * doesn't.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './with-host.ts';

test('what lies on this server gets its host, and screens of the app stay paths', () => {
  const document = {
    picture: '/images/home/halo.jpg?sw=600',
    baseUrl: '/product-service',
    embedded: '/size-chart.html',
    link: '/shop/pindex/tank',
    sharedUrl: '/discover/halo-evening',
  };
  // The replacer is handed the whole document first, which is no string and so passes unchanged.
  assert.deepEqual(JSON.parse(JSON.stringify(document, withHost('http://10.0.2.2:8888'))), {
    picture: 'http://10.0.2.2:8888/images/home/halo.jpg?sw=600',
    baseUrl: 'http://10.0.2.2:8888/product-service',
    embedded: 'http://10.0.2.2:8888/size-chart.html',
    link: '/shop/pindex/tank',
    sharedUrl: 'http://10.0.2.2:8888/discover/halo-evening',
  });
});
