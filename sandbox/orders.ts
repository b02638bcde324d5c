import { Hono } from 'hono';
import { forgetAll } from './memory';
import { behaveWell, misbehaviours, orderMisbehaviour } from './misbehaviour';
import { forgetRequests, notedRequests } from './requests';

/** How a test or a person tells the sandbox what to do. */
export const orders = new Hono()
  .get('/misbehave', context => context.json(misbehaviours()))
  .post('/misbehave', async context => {
    orderMisbehaviour(await context.req.json());
    return context.json(misbehaviours());
  })
  .get('/requests', context => context.json(notedRequests()))
  .post('/reset', context => {
    forgetAll();
    forgetRequests();
    behaveWell();
    return context.json({});
  });
