/*
 * Joins the parts of the commercetools service under one base path and gives their errors one
 * form. The token routes lie outside the project, so a client can ask for a token before it has
 * one.
 */
import { Hono } from 'hono';
import { Refusal } from '../../buying/refusal.ts';
import type { Service } from '../../service.ts';
import { ApiError } from './answers.ts';
import { cartsApi } from './carts.ts';
import { catalogueApi } from './catalogue.ts';
import { customersApi } from './customers.ts';
import { resetMemory } from './memory.ts';
import { ordersApi } from './orders.ts';
import { type ApiEnv, authorized, ofShopper, tokensApi } from './tokens.ts';

const project = new Hono<ApiEnv>()
  .use(authorized)
  .use('/me/*', ofShopper)
  .route('/', catalogueApi)
  .route('/', customersApi)
  .route('/', cartsApi)
  .route('/', ordersApi);

const app = new Hono()
  .basePath('/commercetools')
  .onError((error, c) => {
    const known = error instanceof Refusal ? new ApiError(400, 'InvalidOperation', error.message) : error;
    // Other errors are thrown on, so that a bug doesn't look like a refusal.
    if (!(known instanceof ApiError)) throw error;
    const { status, code, message } = known;
    return c.json({ statusCode: status, message, errors: [{ code, message }] }, status);
  })
  .route('/', tokensApi)
  .route('/solvane', project);

/** The shop on commercetools: its authorization service, and the API of its one project. */
export const commercetools: Service = {
  name: 'commercetools',
  paths: ['/commercetools'],
  app,
  reset: resetMemory,
};
