import type { MiddlewareHandler } from 'hono';
import { misbehave, spoiltAnswer } from './misbehaviour';
import { nameOperation } from './operationNames';
import { noteRequest } from './requests';
import { spoil } from './spoil';

/** Stands before each operation: notes the request, and spoils the answer when that is ordered. */
export function observe(name: string): MiddlewareHandler {
  nameOperation(name);
  return async (context, next) => {
    noteRequest(name, context);
    const way = spoiltAnswer(name);
    const spoilt = await misbehave(name, context, next);
    if (spoilt) {
      // Two steps, or the new answer takes over the headers of a good one.
      context.res = undefined;
      context.res = spoilt;
    } else if (!context.finalized) await next();
    if (way) context.res = await spoil(context.res, way);
  };
}
