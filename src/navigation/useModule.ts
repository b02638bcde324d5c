import { createContext, useContext, useState } from 'react';
import type { Params } from './moduleStack';

export interface OpenModule {
  moduleName: string;
  layout: string;
  /** Opens another screen of the same generation. */
  navigate: (screen: string, params?: Params) => void;
  /** Goes back one screen and hands it the parameters; from the first screen, leaves the feature. */
  pop: (params?: Params) => void;
  popToTop: () => void;
  /** What the screen on display keeps while others cover it. */
  kept: Map<string, unknown>;
}

export const ModuleContext = createContext<OpenModule | null>(null);

/** The way among the screens of the feature that this screen belongs to. */
export function useModule(): OpenModule {
  const module = useContext(ModuleContext);
  if (!module) throw new Error('useModule needs a screen inside a feature module');
  return module;
}

/** Like useState, but still there when the member comes back to the screen: a page, a filter, a place in a list. */
export function useKeptState<Value>(name: string, initial: Value) {
  const { kept } = useModule();
  const [value, setValue] = useState<Value>(kept.has(name) ? (kept.get(name) as Value) : initial);
  const keep = (next: Value) => {
    kept.set(name, next);
    setValue(next);
  };
  return [value, keep] as const;
}
