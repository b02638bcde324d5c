/*
 * Lets callers read and change the sandbox's state over HTTP. The state itself lives in the
 * imported modules; the routes only pass orders on and answer in JSON or HTML. `csrf` is
 * registered first because Hono runs handlers in order, so it covers every route after it.
 */
import { Hono } from 'hono';
import { csrf } from 'hono/csrf';
import { jsonIn } from './answering';
import { memberOf } from './members/accounts';
import { changeFlags, languageOf } from './members/openPlan';
import { forgetAll, memoryOf } from './memory';
import { behaveWell, misbehaviours, orderMisbehaviour } from './misbehaviour';
import { forgetRequests, notedRequests } from './requests';
import { postPage } from './web/postPage';
import { sandboxPage } from './web/sandboxPage';

/** The routes by which tests and people control the sandbox. */
export const orders = new Hono()
  .use(csrf())
  .get('/', context => context.html(sandboxPage()))
  .get('/post', context => context.html(postPage()))
  .get('/misbehave', context => context.json(misbehaviours()))
  .post('/misbehave', async context => {
    // Reading the body is inside the `try` too, so an error there is also answered with 400.
    try {
      orderMisbehaviour(await jsonIn(context));
    } catch (error) {
      return context.json({ message: String(error) }, 400);
    }
    return context.json(misbehaviours());
  })
  .post('/language', async context => {
    const { userId, language } = await jsonIn(context);
    const member = memberOf(userId);
    if (!member) return context.json({ message: 'No such member' }, 404);
    const memory = memoryOf(member);
    // Must come before the change, or the answer would report the new language.
    const before = languageOf({ member, memory });
    // Anything but `es`, even a missing language, means English.
    changeFlags(memory, { isEnglish: language !== 'es' });
    return context.json({ before });
  })
  .get('/requests', context => context.json(notedRequests()))
  .post('/reset', context => {
    forgetAll();
    forgetRequests();
    behaveWell();
    return context.json({});
  });
