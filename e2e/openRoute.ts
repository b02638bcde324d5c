import type { Page } from 'playwright-core';

export interface Opened {
  name: string;
  params?: object;
}

interface Stack {
  key: string;
  routes: { name: string; state: Stack }[];
}

interface Navigator {
  getRootState: () => Stack;
  dispatch: (action: object) => void;
}

interface Fiber {
  ref?: { current?: Navigator };
  child: Fiber | null;
  sibling: Fiber | null;
}

/** Leaves only this page open, on the current side of the sign-in. Browsers have no links that do this. */
export const openRoute = (page: Page, route: Opened) =>
  page.evaluate(opened => {
    const [root] = Object.entries(document.getElementById('root') ?? {}).flatMap(([key, value]) =>
      key.startsWith('__reactContainer') ? [value as Fiber] : [],
    );
    const waiting = [root];
    let navigator: Navigator | undefined;
    while (waiting.length && !navigator) {
      const fiber = waiting.pop();
      if (fiber?.ref?.current?.getRootState) navigator = fiber.ref.current;
      waiting.push(...[fiber?.sibling, fiber?.child].flatMap(next => next ?? []));
    }
    const side = navigator?.getRootState().routes.at(-1);
    const stack = side?.name === 'PrimaryStack' ? side.state.routes[0]?.state : side?.state;
    if (!stack) throw new Error('No page is open yet');
    navigator?.dispatch({ type: 'RESET', payload: { index: 0, routes: [opened] }, target: stack.key });
  }, route);
