import assert from 'node:assert/strict';
import { suite } from 'node:test';
import type { Page } from 'playwright-core';
import { deepLinks } from '../sandbox/members/deepLinks';
import { SIGNED_IN, SIGNED_OUT } from '../src/app/routes';
import { askSandbox, openApp, settled, signIn } from './app';
import { misfitsOn } from './fits';
import { journey } from './journey';
import { type Opened, openRoute } from './openRoute';

/** The smallest phone, with text twice as large as usual. */
const WINDOW = { width: 320, height: 568 };
const TEXT = 32;

const named = (routes: object): Opened[] => Object.keys(routes).map(name => ({ name }));

/** Several route names may lead to the same feature, which only needs to be opened once. */
const NEWER = new Map(Object.entries(SIGNED_IN).map(([name, load]) => [load, { name }])).values();

const LINKED = Object.values(deepLinks).map(({ destination, params }) => ({ name: destination, params }));

async function openLarge(textSize = TEXT) {
  const page = await openApp({ textSize });
  await page.setViewportSize(WINDOW);
  return page;
}

async function fits(page: Page, routes: readonly Opened[]) {
  const misfits: string[] = [];
  for (const route of routes) {
    await openRoute(page, route);
    await settled(page, 2);
    if (!(await misfitsOn(page)).length) continue;
    // Something may still have been loading.
    await settled(page);
    const found = await misfitsOn(page);
    const name = [
      route.name,
      ...Object.values(route.params ?? {}).filter(value => typeof value === 'string'),
    ];
    misfits.push(...found.map(what => `${name.join(' ')} ${what}`));
  }
  assert.deepEqual(misfits, []);
}

async function signedIn(member: string, language: string, greeting = /^(Hello|Hola), /, textSize = TEXT) {
  const page = await openLarge(textSize);
  await askSandbox('language', { userId: member, language });
  await signIn(page, member);
  await page.getByRole('heading', { level: 1, name: greeting }).waitFor();
  return page;
}

suite('On the smallest phone, with text twice as large, nothing is cut, broken or out of reach', {
  concurrency: true,
}, () => {
  journey('before sign-in', async () => {
    const page = await openLarge();
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    await fits(page, named(SIGNED_OUT));
  });

  journey('on any page of a newer plan', async () => fits(await signedIn('ada', 'en'), [...NEWER]));

  journey('on any page of an older plan, in Spanish', async () =>
    fits(await signedIn('emil', 'es'), named(SIGNED_IN)),
  );

  journey('nor with text of the usual size, where tabs are in a row', async () =>
    fits(await signedIn('carl', 'es', undefined, TEXT / 2), [
      { name: 'home' },
      { name: 'documentsAndForms' },
    ]),
  );

  journey('wherever a link leads', async () => fits(await signedIn('carl', 'es'), LINKED));

  journey('in a message, beside a list and in the menu, in Spanish', async () => {
    const page = await signedIn('bea', 'es', /correo electrónico/);
    const opensWell = async (...presses: [role: 'button' | 'link' | 'tab', name: RegExp][]) => {
      for (const [role, name] of presses) await page.getByRole(role, { name }).first().click();
      await settled(page);
      assert.deepEqual(await misfitsOn(page), []);
    };
    await opensWell(['button', /^Quizás/], ['tab', /^Mensajes/], ['link', /mi resonancia/]);
    await opensWell(
      ['tab', /^Atención/],
      ['link', /^Médicos de cabecera/],
      ['button', /^Comparar, /],
      ['button', /^Comparar, /],
    );
    // Its page is long, so after choosing two, the button to continue must be visible right there.
    const { y = 0 } = (await page.getByRole('button', { name: 'Comparar los 2' }).last().boundingBox()) ?? {};
    assert.ok(y > 0 && y < WINDOW.height);
    await opensWell(['button', /^Menú/]);
  });
});
