/*
 * Signs in to the sandbox as a sample member, opens one of their plans where a test names it, and
 * gathers the text of every page that depends on the plan. The tests then search these texts with
 * patterns that must match everywhere or nowhere. Offending pages are collected and compared with
 * an empty list, so that a failure names all of them at once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { forgetAll } from '../../sandbox/memory';
import { enter, openApp, pageIs } from './appForTest';
import { readEveryPage } from './spoiltAnswers/everyPageForTest';

/** Pages about the app or the choice of plans, whichever plan is open. */
const OF_NO_PLAN = /^(interstitial|defaultErrorMessage|forceUpdate)$/;

/** Phrases that only a paying plan can promise. */
const PROMISES =
  /You pay about|your plan pays them|Choose as my doctor|\bBook\b|Join rewards|Schedule a call|Keep it for|Keep my plan|left of the deductible|costs you nothing|cancel your plan/;

async function pagesOf(member: string, plan?: RegExp) {
  forgetAll();
  const { store } = await openApp();
  await enter(store, member);
  if (plan) {
    const card = await screen.findByText(plan);
    await fireEvent.press(card);
  }
  // Without a plan to press, the member must land on home straight after signing in.
  await pageIs('home');
  return [...(await readEveryPage())].filter(([name]) => !OF_NO_PLAN.test(name));
}

test('every page of a plan that has ended says so, and promises nothing', async () => {
  const pages = await pagesOf('gus', /^Ended /);
  expect(pages.filter(([, text]) => !/This plan ended on/.test(text)).map(([name]) => name)).toEqual([]);
  const promises = pages.flatMap(([name, text]) => {
    const [promise] = PROMISES.exec(text) ?? [];
    return promise ? `${name} says "${promise}"` : [];
  });
  expect(promises).toEqual([]);
});

// Each row holds the member, the plan to press or undefined, the name that every page must
// contain, and the phrases that none may contain.
test.each([
  ['gus', /^Ada Sample$/, /\bAda\b/, /Send me|Your new card|You pay about|your network/],
  ['fay', undefined, /\bBea\b/, /Keep it for|Send these to|Schedule a call/],
] as const)(
  '%s reads on every page whom it is about, and is offered nothing that only the member can do',
  async (member, plan, name, never) => {
    const pages = await pagesOf(member, plan);
    expect(pages.filter(([, text]) => !name.test(text)).map(([page]) => page)).toEqual([]);
    expect(pages.filter(([, text]) => never.test(text)).map(([page]) => page)).toEqual([]);
  },
);
