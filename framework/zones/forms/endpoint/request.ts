import type { RequestOptions } from '@framework/network';
import { stringify } from 'qs';

export interface EndpointOptions {
  url?: string;
  method?: string;
  headers?: Readonly<Record<string, string>>;
  body?: unknown;
  contentType?: string;
}

export interface EndpointRequest extends RequestOptions {
  url: string;
  method: string;
}

const encodings = new Map([
  ['json', { type: 'application/json', encode: (body: unknown): unknown => body }],
  [
    'formData',
    {
      type: 'application/x-www-form-urlencoded',
      encode: (body: unknown) => (typeof body === 'string' ? body : stringify(body)),
    },
  ],
]);

/** Such a request may be sent again, and have the answer of another one. */
export const isReading = ({ method }: EndpointRequest): boolean => method.toUpperCase() === 'GET';

/** Nothing while the address isn't complete: a part of it that can't be had reads "!error". */
export function toRequest({
  url,
  method = 'GET',
  headers,
  body,
  contentType = 'formData',
}: EndpointOptions): EndpointRequest | undefined {
  if (!url || url.includes('!error')) return undefined;
  const encoding = encodings.get(contentType);
  return {
    url,
    method,
    headers: { ...(encoding && { 'Content-Type': encoding.type }), ...headers },
    data: body ? encoding?.encode(body) : undefined,
  };
}
