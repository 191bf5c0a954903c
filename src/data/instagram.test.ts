import { startLogin } from './instagram';

test("only the last page of the shopper's own login has a code", () => {
  const { url, readAnswer } = startLogin();
  const { redirect_uri: end = '', state = '' } = Object.fromEntries(new URL(url).searchParams);
  const cases = [
    [url, undefined],
    ['', undefined],
    [`https://elsewhere.example/?code=1&state=${state}&to=${end}`, undefined],
    [`${end}/more?code=1&state=${state}`, undefined],
    [`${end}?code=1&state=another`, { code: undefined }],
    [`${end}?error=access_denied&state=${state}`, { code: undefined }],
    [`${end}?code=1&state=${state}#_`, { code: '1' }],
  ] as const;
  for (const [address, answer] of cases) expect([address, readAnswer(address)]).toEqual([address, answer]);
});
