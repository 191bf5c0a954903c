/**
 * Marks a request that a browser can only send through a cross-origin proxy. Nothing here reads it: an app with such a
 * proxy does so in an interceptor.
 */
export const CORS_REQUIRED = 'CORS_REQUIRED';

/** Notes that travel with a request for those who handle it on its way. */
export class HttpContext {
  constructor(private readonly entries = new Map<string, unknown>()) {}

  get = (key: string): unknown => this.entries.get(key);

  set = (key: string, value: unknown): this => {
    this.entries.set(key, value);
    return this;
  };

  /** A new context of both; where both have an entry, the other's wins. */
  merge = (other: HttpContext): HttpContext => new HttpContext(new Map([...this.entries, ...other.entries]));
}
