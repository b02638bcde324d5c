export type Params = Readonly<Record<string, unknown>>;

/** A screen that was opened, with its parameters. */
export interface StackEntry {
  id: number;
  /** Counts how often the screen was shown. Each time it is drawn anew, so that it reads new parameters. */
  showing: number;
  screen: string;
  params: Params;
  /** What the screen remembers while others cover it. */
  kept: Map<string, unknown>;
}

/** The part of a route's parameters that opens another screen above the feature's first one. */
export interface OpensInside {
  inside?: Pick<StackEntry, 'screen' | 'params'>;
}

export type StackMove =
  | { move: 'navigate'; screen: string; params?: Params }
  | { move: 'pop'; params?: Params }
  | { move: 'returnTo'; screen: string; params?: Params }
  | { move: 'popToTop' };

export const newEntry = (screen: string, id = 0, params: Params = {}): StackEntry => ({
  id,
  showing: 0,
  screen,
  params,
  kept: new Map(),
});

const shownAgain = (entry: StackEntry, params?: Params): StackEntry => ({
  ...entry,
  showing: entry.showing + 1,
  params: params ?? entry.params,
});

/** A stack never becomes empty: leaving its first screen is up to the route. */
export function moveStack(stack: readonly StackEntry[], step: StackMove): readonly StackEntry[] {
  const [first] = stack;
  const back = stack.at(-2);
  switch (step.move) {
    case 'navigate':
      return [...stack, newEntry(step.screen, stack.length, step.params)];
    case 'pop':
      return back ? [...stack.slice(0, -2), shownAgain(back, step.params)] : stack;
    case 'returnTo': {
      const place = stack.slice(0, -1).findLastIndex(({ screen }) => screen === step.screen);
      const opened = stack[place];
      if (opened) return [...stack.slice(0, place), shownAgain(opened, step.params)];
      const left = stack.length - 1;
      const next = newEntry(step.screen, left, step.params);
      return [...stack.slice(0, left), { ...next, showing: (stack[left]?.showing ?? 0) + 1 }];
    }
    case 'popToTop':
      return first && stack.length > 1 ? [shownAgain(first)] : stack;
  }
}
