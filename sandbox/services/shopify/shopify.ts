/*
 * Answers the shop's GraphQL queries under `/shopify` and keeps cards posted to its vault. A query
 * is first held against the known versions and then needs an access token. Its schema is built on
 * first use and shared by later requests. One merged object of root functions serves both
 * versions. What differs between them, the way ids are written, travels in the context beside the
 * request's origin.
 */
import { readFile } from 'node:fs/promises';
import type { GraphQLSchema } from 'graphql';
import { Hono } from 'hono';
import type { Service } from '../../service.ts';
import { cartFields } from './carts.ts';
import { catalogueFields, catalogueNodes } from './catalogue.ts';
import { checkoutDocument, checkoutFields } from './checkouts.ts';
import { customerFields, findAddress } from './customers.ts';
import { type Context, readId } from './documents.ts';
import { memory, resetMemory } from './memory.ts';
import { orderDocument } from './orders.ts';
import { pages } from './pages.ts';
import { keepCard, paymentDocument, paymentFields } from './payments.ts';

/** The published schemas, by version, with the form in which each writes ids. */
const versions: Record<string, Context['writeId']> = {
  '2021-10': (id) => Buffer.from(id).toString('base64'),
  '2023-07': (id) => id,
};

/**
 * Holds promises, not finished schemas. The lookup and the `set` run with no `await` between them,
 * so two first questions at once share one build.
 */
const schemas = new Map<string, Promise<GraphQLSchema>>();

/**
 * The version becomes part of a file name, so the caller checks it against `versions` first.
 */
async function readSchema(version: string): Promise<GraphQLSchema> {
  const { buildSchema } = await import('graphql');
  return buildSchema(await readFile(new URL(`schemas/${version}.graphql`, import.meta.url), 'utf8'));
}

const ifAny = <Record>(record: Record | undefined, toDocument: (record: Record) => object) =>
  record ? toDocument(record) : null;

const nodes: typeof catalogueNodes = {
  ...catalogueNodes,
  Checkout: (key) => ifAny(memory.checkouts.get(key), checkoutDocument),
  MailingAddress: findAddress,
  // Orders are searched by number. The key read from an id is text, so the number is turned into
  // text before the two are compared.
  Order: (key) =>
    ifAny(
      memory.orders.find(({ number }) => String(number) === key),
      orderDocument,
    ),
  Payment: (key) => ifAny(memory.payments.get(key), paymentDocument),
};

/**
 * An unknown type and an unknown key both end in null, never in undefined.
 */
function findNode(id: string) {
  const { type, key } = readId(id);
  return nodes[type]?.(key) ?? null;
}

/**
 * GraphQL calls these with a field's arguments. On equal names the later spread wins, and `node`
 * and `nodes` win over all of them.
 */
const fields = {
  ...catalogueFields,
  ...checkoutFields,
  ...paymentFields,
  ...customerFields,
  ...cartFields,
  node: ({ id }: { id: string }) => findNode(id),
  // Keeps the length and order of the ids, with null at the place of each one not found.
  nodes: ({ ids }: { ids: string[] }) => ids.map(findNode),
};

interface Query {
  query: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

const app = new Hono()
  .basePath('/shopify')
  .post('/api/:version/graphql.json', async (c) => {
    const version = c.req.param('version');
    const writeId = versions[version];
    if (!writeId) return c.notFound();
    if (!c.req.header('x-shopify-storefront-access-token')) return c.json({ errors: [{ message: '' }] }, 401);
    const { query, variables, operationName } = await c.req.json<Query>();
    // Most tests start a sandbox and never ask this shop: what it takes to answer comes with the first question.
    const schema = schemas.get(version) ?? readSchema(version);
    schemas.set(version, schema);
    const { graphql } = await import('graphql');
    const answer = await graphql({
      schema: await schema,
      source: query,
      rootValue: fields,
      contextValue: { origin: new URL(c.req.url).origin, writeId } satisfies Context,
      variableValues: variables,
      operationName,
    });
    return c.json(answer);
  })
  .post('/card-vault', async (c) => c.json(keepCard(await c.req.json())))
  .route('/', pages);

/** The shop on Shopify, in two versions of its Storefront API. */
export const shopify: Service = { name: 'shopify', paths: ['/shopify'], app, reset: resetMemory };
