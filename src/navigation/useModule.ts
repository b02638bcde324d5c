import { createContext, useContext, useState } from 'react';
import type { Params } from './moduleStack';

/** Screens by their keys, as a module's table has them. */
type ScreenTable = Readonly<Record<string, () => Promise<{ default: unknown }>>>;
type PropsOf<Load> = Load extends () => Promise<{ default: (props: infer Props) => unknown }> ? Props : never;
/** Nothing has to be given where every property may be left out. */
type ParamsFor<Load, Props = PropsOf<Load>> = unknown extends Props
  ? []
  : Partial<Props> extends Props
    ? [params?: Props]
    : [params: Props];

type Navigate<Screens extends ScreenTable> = <Name extends keyof Screens & string>(
  screen: Name,
  ...params: ParamsFor<Screens[Name]>
) => void;

/** Kept by a screen that failed over its answers: those that others have asked for are no good either. */
export const ASKS_ANEW = 'asks anew';

export interface OpenModule<Screens extends ScreenTable = Record<never, never>> {
  moduleName: string;
  layout: string;
  /** The key of the screen on display. */
  screen: string;
  /** What that screen was opened with. */
  params?: Params;
  /** Which step of it is on display, where it has several. */
  step?: string;
  /** Opens another screen of the same generation. */
  navigate: Navigate<Screens>;
  /** Goes back one screen and hands it the parameters; from the first screen, leaves the feature. */
  pop: (params?: Params) => void;
  /** Back to this screen where it is open below; else it takes the place of the one on display. */
  returnTo: Navigate<Screens>;
  popToTop: () => void;
  /** What the screen on display keeps while others cover it. */
  kept: Map<string, unknown>;
  /** Stands for the screen as a whole, also within a part of it that keeps its own. */
  whole: object;
}

/** "Claims/frognew/claimsDetail": which screen of which generation this is. */
export const nameOf = ({ moduleName, layout, screen }: OpenModule) => `${moduleName}/${layout}/${screen}`;

export const ModuleContext = createContext<OpenModule | null>(null);

/**
 * The way among the screens of the module that this screen belongs to. To open others, name their table:
 * `useModule<typeof layouts.frognew>()`. A screen that it lacks, or a parameter that the screen lacks, does not compile.
 */
export function useModule<Screens extends ScreenTable = Record<never, never>>(): OpenModule<Screens> {
  const module = useContext(ModuleContext);
  if (!module) throw new Error('useModule needs a screen inside a feature module');
  return module as unknown as OpenModule<Screens>;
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
