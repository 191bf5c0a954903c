const warn = () => console.warn('TODO: Native implementation');

/** Where the refresh token of a guest would outlast the app. It keeps nothing: every start has a new guest. */
export class TokenStorage {
  async get(): Promise<string | undefined> {
    warn();
    return undefined;
  }

  async set(_refreshToken?: string): Promise<void> {
    warn();
  }
}
