import { describeSettings, MASK } from './secrets';

test('credentials are known by their names, and everything else can be read', () => {
  const settings = {
    apiKey: 'a',
    passkey: 'b',
    token: 'c',
    appSecret: 'd',
    sentryDSN: 'e',
    clientIds: ['f', 'g'],
    client_id: 'k',
    headers: { Authorization: 'h', 'x-client-id': 'i', accept: 'text/html' },
    auth: { username: 'ada', password: 'j' },
    sInfoKeys: { keychainService: 'Shop' },
    hostAuth: undefined,
    propertyId: 1,
  };
  expect(JSON.parse(describeSettings(settings))).toEqual({
    apiKey: MASK,
    passkey: MASK,
    token: MASK,
    appSecret: MASK,
    sentryDSN: MASK,
    clientIds: MASK,
    client_id: MASK,
    headers: { Authorization: MASK, 'x-client-id': MASK, accept: 'text/html' },
    auth: { username: 'ada', password: MASK },
    sInfoKeys: { keychainService: 'Shop' },
    propertyId: 1,
  });
});
