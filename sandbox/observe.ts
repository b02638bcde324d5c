import type { MiddlewareHandler } from 'hono';
import { misbehave, spoiltAnswer } from './misbehaviour';
import { nameOperation } from './operationNames';
import { noteRequest } from './requests';
import { spoil } from './spoil';

/** Middleware for each operation: records the request, and spoils the answer if that was ordered. */
export function observe(name: string): MiddlewareHandler {
  nameOperation(name);
  return async (context, next) => {
    noteRequest(name, context);
    const way = spoiltAnswer(name);
    const spoilt = await misbehave(name, context, next);
    if (spoilt) {
      // Reset it first, or Hono would merge in the headers of the good answer.
      context.res = undefined;
      context.res = spoilt;
    } else if (!context.finalized) await next();
    if (way) context.res = await spoil(context.res, way);
  };
}
