import { writeFileSync } from 'node:fs';
import { type Driver, untilDone } from './webDriver';

const WINDOW = { width: 800, height: 1000 };

/** The last visible element of this name: the innermost one, on the page on top. */
const find = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('body *')].findLast(
    element =>
      (element.ariaLabel ?? element.textContent).replace(/\s+/g, ' ').trim() === name &&
      element.checkVisibility({ visibilityProperty: true }),
  );

const select = (selector: string) => document.querySelector(selector);

/** What members do, in a browser that WebDriver controls. Each step waits until it is possible. */
export async function visit({ send }: Driver) {
  await send('SetWindowRect', WINDOW);
  const tabs = () => send<string[]>('GetWindowHandles');
  const [own] = await tabs();

  /** Runs a function in the page, where it can't use anything from outside. */
  const run = <Input extends readonly unknown[], Result>(
    work: (...input: Input) => Result,
    ...input: Input
  ): Promise<Result> =>
    // The compiler names functions with a helper that the page doesn't have.
    send('ExecuteScript', { script: `const __name = it => it; return (${work})(...arguments)`, args: input });

  const until = <Result>(work: () => Promise<Result>, what: string) =>
    untilDone(async () => {
      const result = await work();
      if (!result) throw new Error(`${what} didn’t come`);
      return result;
    });

  /** The number by which WebDriver knows the element that a function returns. */
  const elementBy = async (work: (name: string) => unknown, name: string) => {
    const [id] = Object.values(Object(await run(work, name)));
    if (!id) throw new Error(`“${name}” didn’t come`);
    return id;
  };

  return {
    run,
    until,
    open: (url: string) => send('Navigate', { url }),
    see: (name: string) => until(() => run(find, name), `“${name}”`),
    press: (name: string) => untilDone(async () => send('ElementClick', { id: await elementBy(find, name) })),
    pressOn: (selector: string) =>
      untilDone(async () => send('ElementClick', { id: await elementBy(select, selector) })),
    type: (selector: string, text: string) =>
      untilDone(async () => send('ElementSendKeys', { id: await elementBy(select, selector), text })),
    /** Waits for another tab, and closes it once its address is as expected. */
    seeNewTab: async (address: RegExp) => {
      const findTab = async () => (await tabs()).find(tab => tab !== own);
      await send('SwitchToWindow', { handle: await until(findTab, 'A new tab') });
      await until(async () => address.test(await run(() => location.href)), `${address}`);
      await send('CloseWindow');
      await send('SwitchToWindow', { handle: own });
    },
    takePicture: async (path: string) =>
      writeFileSync(path, await send<string>('TakeScreenshot', { full: false }), 'base64'),
  };
}

export type Visit = Awaited<ReturnType<typeof visit>>;
