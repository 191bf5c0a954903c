import { Hono } from 'hono';
import type { Service } from '../service.ts';

/** Takes what shoppers tell about the app itself. */
export const feedback: Service = {
  name: 'feedback',
  paths: ['/site_feedback'],
  app: new Hono().post('/site_feedback/feedbacks/add', (c) => c.body(null, 201)),
};
