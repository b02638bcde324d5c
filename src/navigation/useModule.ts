import { createContext, useContext, useState } from 'react';
import type { Params } from './moduleStack';

/** A module's table of screens by their keys. */
type ScreenTable = Readonly<Record<string, () => Promise<{ default: unknown }>>>;
type PropsOf<Load> = Load extends () => Promise<{ default: (props: infer Props) => unknown }> ? Props : never;
/** Parameters are optional if the screen requires none. */
type ParamsFor<Load, Props = PropsOf<Load>> = unknown extends Props
  ? []
  : Partial<Props> extends Props
    ? [params?: Props]
    : [params: Props];

type Navigate<Screens extends ScreenTable> = <Name extends keyof Screens & string>(
  screen: Name,
  ...params: ParamsFor<Screens[Name]>
) => void;

/** Set on a screen that failed over its answers, so that it doesn't take those of other screens either. */
export const ASKS_ANEW = 'asks anew';

export interface OpenModule<Screens extends ScreenTable = Record<never, never>> {
  moduleName: string;
  layout: string;
  /** The key of the current screen. */
  screen: string;
  /** The parameters with which that screen was opened. */
  params?: Params;
  /** The current step of that screen, if it has several. */
  step?: string;
  /** Opens another screen of the same generation. */
  navigate: Navigate<Screens>;
  /** Goes back one screen and passes it the parameters; from the first screen, leaves the feature. */
  pop: (params?: Params) => void;
  /** Goes back to this screen if it is open below, or else replaces the current one with it. */
  returnTo: Navigate<Screens>;
  popToTop: () => void;
  /** What the current screen remembers while others cover it. */
  kept: Map<string, unknown>;
  /** Identifies the screen as a whole, even for a part of it that has a `kept` of its own. */
  whole: object;
}

/** "Claims/frognew/claimsDetail": identifies a screen and its generation. */
export const nameOf = ({ moduleName, layout, screen }: OpenModule) => `${moduleName}/${layout}/${screen}`;

export const ModuleContext = createContext<OpenModule | null>(null);

/**
 * Navigation within the module that this screen belongs to. To open other screens, name their table:
 * `useModule<typeof layouts.frognew>()`. An unknown screen or parameter does not compile.
 */
export function useModule<Screens extends ScreenTable = Record<never, never>>(): OpenModule<Screens> {
  const module = useContext(ModuleContext);
  if (!module) throw new Error('useModule needs a screen inside a feature module');
  return module as unknown as OpenModule<Screens>;
}

/** Like useState, but survives while other screens cover this one: a page, a filter, a place in a list. */
export function useKeptState<Value>(name: string, initial: Value) {
  const { kept } = useModule();
  const [value, setValue] = useState<Value>(kept.has(name) ? (kept.get(name) as Value) : initial);
  const keep = (next: Value) => {
    kept.set(name, next);
    setValue(next);
  };
  return [value, keep] as const;
}
