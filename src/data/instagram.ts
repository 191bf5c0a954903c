import { TLNetwork } from '@framework/network';
import { env } from '@src/environment';

const { appId, loginUrl, redirectUrl, tokenUrl, scopes } = env.app.curalate.instagram;
const network = new TLNetwork();

const pageOf = (address: string) => {
  const { origin, pathname } = new URL(address);
  return origin + pathname;
};

/** Begins a login, which the shopper goes through on pages of the network's. */
export function startLogin() {
  const state = crypto.randomUUID();
  const query = new URLSearchParams({
    client_id: appId,
    redirect_uri: redirectUrl,
    scope: scopes.join(','),
    response_type: 'code',
    state,
  });
  return {
    url: `${loginUrl}?${query}`,
    /** What the network answers with the address of a page: nothing until the last one, which has a code or a refusal. */
    readAnswer(address: string): { code?: string } | undefined {
      if (!URL.canParse(address) || pageOf(address) !== pageOf(redirectUrl)) return undefined;
      const answer = new URL(address).searchParams;
      // Somebody else's login may have led here as well.
      return { code: (answer.get('state') === state && answer.get('code')) || undefined };
    },
  };
}

/** Exchanges the code of a login for a token, by which the shopper's photos can be read. */
export async function fetchAccessToken(code: string): Promise<string> {
  const { data } = await network.post<{ access_token: string }>(tokenUrl, {
    code,
    redirect_uri: redirectUrl,
  });
  return data.access_token;
}
