import { operationNames } from './generated/operation-names';
import type { Operations } from './generated/types';

type Headers = Readonly<Record<string, string>>;

/** Sends a document, and gives the data of the answer. */
export interface StorefrontClient {
  request(document: string, variables: object | undefined, headers: Headers): Promise<unknown>;
}

/** Stands around every call: it may send it, send it again, or leave it. */
export type Wrapper = (send: (headers?: Headers) => Promise<unknown>, name: string) => unknown;

type Call<Of extends { variables: object; data: unknown }> = (
  ...input: Record<string, never> extends Of['variables']
    ? [variables?: Of['variables'], headers?: Headers]
    : [variables: Of['variables'], headers?: Headers]
) => Promise<Of['data']>;

/** What can be asked of the shop, by name. */
export type Sdk = { readonly [Name in keyof Operations]: Call<Operations[Name]> };

/** Makes a document of an operation and the fragments that it reaches. */
export const join = (...texts: string[]): string => texts.join('');

const defaultWrapper: Wrapper = (send) => send();

/** Makes the table of operations out of the documents of one version. */
export const sdkOf =
  (documents: Readonly<Record<keyof Operations, string>>) =>
  (client: StorefrontClient, wrapper: Wrapper = defaultWrapper): Sdk => {
    const calls = Object.entries(documents).map(([name, document]) => {
      const call = (variables?: object, headers?: Headers) =>
        wrapper((more) => client.request(document, variables, { ...headers, ...more }), name);
      return [name, call];
    });
    return Object.fromEntries(calls);
  };

/** The same table before it is there: what it is made of comes with the first call. */
export const lateSdk = (load: () => Promise<Sdk>): Sdk => {
  const calls = operationNames.map((name) => [
    name,
    async (...input: unknown[]) => Reflect.apply((await load())[name], undefined, input),
  ]);
  return Object.fromEntries(calls);
};
