import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { JsonNode } from 'test-renderer';
import type { PageState } from '@/components/page/PageState';
import { changeLanguage } from '@/member/changeLanguage';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import { getRoutes } from '@/navigation/routeTable';
import { deepLinks } from '../../../sandbox/members/deepLinks';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { operationNames } from '../../../sandbox/operationNames';
import { forgetRequests, notedRequests } from '../../../sandbox/requests';
import { WAYS_TO_SPOIL } from '../../../sandbox/spoil';
import { enter, openApp } from '../appForTest';

/** Nobody can sign in without these answers. */
const SIGN_IN =
  /^(requestUserInterstitial|.*InterstitialContext|postcontext|getContentManagement|requestRefreshToken)$/;

const FAULTS: readonly Partial<Misbehaviour>[] = [
  ...WAYS_TO_SPOIL.map(spoilt => ({ spoilt })),
  { broken: true },
  { html: true },
  { status: 204 },
];
const NAMED = FAULTS.map(fault => [JSON.stringify(fault), fault] as const);

/** Account pages that only appear in its categories. */
const ACCOUNT_PAGES = [
  'contactInformation',
  'preferedLanguage',
  'demographicInformation',
  'dependents',
  'communicationPreference',
  'dataSharing',
];

/** Every page by a unique name: its route and, for some, the name from a link. */
const everyPage = () => [
  ...Object.keys(getRoutes().signedIn),
  ...ACCOUNT_PAGES.map(key => `myAccount/${key}`),
];

/** Pages that members only reach by links: other generations, letters and videos. */
export const linkedPages = () =>
  Object.keys(deepLinks).filter(link => /PREVIEW|VIDEO/.test(`${deepLinks[link]?.params?.reason}`));

function pageNamed(name: string) {
  const link = deepLinks[name];
  if (link) return linkedPage(link.destination, link.params);
  const [route = '', key] = name.split('/');
  return linkedPage(route, key ? { screen: 'myAccountDetailPages', data: { key } } : undefined);
}

/** What members would see if a page drew missing values. */
const RAW = /undefined|\bnull\b|NaN|\[object|TypeError|Invalid/;

/** Badly joined text: "p. m..", an unfilled placeholder, two spaces. */
const GLUED = /(?<!\.)\.\.(?!\.)|\[\w+[:\]]|\{\w+\}|\S {2,}\S/;

/** The header, tabs and buttons are there even if the page has failed. */
const AROUND = ['banner', 'tablist', 'button'];

type Drawn = JsonNode | null;

/** The text of the page itself. */
function textsIn(drawn: Drawn): string[] {
  if (typeof drawn === 'string') return [drawn];
  if (drawn === null) return [];
  if (drawn.props['aria-hidden'] || AROUND.includes(drawn.props.role)) return [];
  const texts = drawn.children.flatMap(textsIn);
  return drawn.type === 'Text' ? [texts.join('')] : texts;
}

// Marks where it is drawn, so that tests can read its state.
jest.mock('@/components/page/PageState', () => {
  const { createElement: draw, Fragment } = jest.requireActual('react');
  const { PageState } = jest.requireActual('@/components/page/PageState');
  return {
    PageState: (props: object) =>
      draw(Fragment, null, draw('PageState', { ...props, children: null }), draw(PageState, props)),
  };
});

type States = readonly ComponentProps<typeof PageState>[];

const statesOnPage = (): States =>
  screen.container.queryAll(({ type }) => type === 'PageState').map(({ props }) => props as never);
const isLoading = (states: States) => states.some(({ state }) => state === 'loading');

/** What the page claims to be empty. Messages with "Try again" report a failure instead. */
const emptyIn = (states: States) =>
  states.flatMap(({ state, title, message, action }) =>
    state === 'empty' && action?.title !== 'Try again' ? (title ?? message ?? '') : [],
  );

const rest = (milliseconds: number) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

/** Waits for the page and its parts, and returns their states. */
async function settle(): Promise<States> {
  await rest(20);
  let states = statesOnPage();
  for (let tries = 100; tries && isLoading(states); tries -= 1) {
    await rest(50);
    states = statesOnPage();
  }
  return states;
}

const textsOnPage = () => textsIn(screen.toJSON()).filter(text => text.trim());

/** What is wrong with the current page. */
function faultsOnPage(states: States): string[] {
  const texts = textsOnPage();
  return [
    ...(texts.length ? [] : ['is blank']),
    ...(isLoading(states) ? ['loads for ever'] : []),
    ...texts.filter(text => RAW.test(text)).map(text => `says "${text}"`),
  ];
}

/** More requests of one kind than any page needs. A page without an answer repeats its requests. */
const MOST_QUESTIONS = 20;

/** Operations that were requested over and over since the last check. */
function askedForEver(): string[] {
  const operations = notedRequests().map(({ operation }) => operation);
  forgetRequests();
  return [...new Set(operations)]
    .filter(name => operations.filter(other => other === name).length > MOST_QUESTIONS)
    .map(name => `asks for ${name} for ever`);
}

function spoil(fault: Partial<Misbehaviour>, isWanted: (operation: string) => boolean) {
  for (const operation of operationNames())
    if (isWanted(operation)) orderMisbehaviour({ operation, ...fault });
}

beforeEach(() => {
  behaveWell();
  // Each failing page is reported, as it should be.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

async function signIn(member: string) {
  forgetAll();
  const { store } = await openApp();
  await enter(store, member);
  return store;
}

async function open(route: string) {
  await act(() => NavigationService.openPages(pageNamed(route)));
  return settle();
}

/** The text of every page for the signed-in member, by the page's name. */
export async function readEveryPage(): Promise<ReadonlyMap<string, string>> {
  const texts = new Map<string, string>();
  for (const route of everyPage()) {
    await open(route);
    texts.set(route, textsOnPage().join('\n'));
  }
  return texts;
}

/** Opens every page while the back ends give this member useless answers. */
export function testEveryPage(member: string, pages = everyPage) {
  /** Which pages have claimed to be empty, and when. */
  const emptiness: { route: string; text: string; name: string }[] = [];

  test('no page breaks while back ends answer well, and Spanish sentences are whole', async () => {
    const store = await signIn(member);
    await act(() => changeLanguage(store, 'es'));
    const glued: string[] = [];
    for (const route of pages()) {
      await open(route);
      const texts = textsOnPage().filter(text => GLUED.test(text));
      glued.push(...texts.map(text => `${route} says "${text}"`));
    }
    expect(glued).toEqual([]);
    const broken = jest
      .mocked(console.error)
      .mock.calls.flat()
      .filter(told => /Component error in/.test(`${told}`));
    expect(broken).toEqual([]);
  });

  test.each(NAMED)('every page says something when back ends answer %s', async (name, fault) => {
    await signIn(member);
    spoil(fault, operation => !SIGN_IN.test(operation));
    forgetRequests();
    const wrong: string[] = [];
    for (const route of pages()) {
      const states = await open(route);
      wrong.push(...[...faultsOnPage(states), ...askedForEver()].map(what => `${route} ${what}`));
      emptiness.push(...emptyIn(states).map(text => ({ route, text, name })));
    }
    expect(wrong).toEqual([]);
  });

  test('only what is empty with good answers too is called so', async () => {
    await signIn(member);
    const wrong: string[] = [];
    for (const route of new Set(emptiness.map(one => one.route))) {
      const honest = emptyIn(await open(route));
      const claims = emptiness.filter(one => one.route === route && !honest.includes(one.text));
      for (const text of new Set(claims.map(one => one.text)))
        wrong.push(`${route} says "${text}" when back ends answer ${claims.map(({ name }) => name)}`);
    }
    expect(wrong).toEqual([]);
  });
}

/** Starts with useless answers. */
export function testSignIn(member: string) {
  test.each(NAMED)('a sign-in that is answered %s ends on a page that says so', async (_name, fault) => {
    spoil(fault, operation => SIGN_IN.test(operation));
    await signIn(member);
    expect(faultsOnPage(await settle())).toEqual([]);
  });
}

/** The same for the pages before sign-in. */
export function testEverySignedOutPage() {
  test.each(NAMED)('every page says something when back ends answer %s', async (_name, fault) => {
    await openApp();
    spoil(fault, () => true);
    const wrong: string[] = [];
    for (const route of Object.keys(getRoutes().signedOut)) {
      await act(() => NavigationService.open<string>(route));
      wrong.push(...faultsOnPage(await settle()).map(what => `${route} ${what}`));
    }
    expect(wrong).toEqual([]);
  });
}
