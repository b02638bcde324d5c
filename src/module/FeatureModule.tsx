import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { leavePage } from '@/components/page/leavePage';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { Load } from '@/native/page/useCode';
import {
  moveStack,
  newEntry,
  type OpensInside,
  type Params,
  type StackEntry,
  type StackMove,
} from '@/navigation/moduleStack';
import { leaveScreen } from '@/navigation/unsent';
import { ModuleContext, nameOf, type OpenModule } from '@/navigation/useModule';
import { WayBackContext } from '@/navigation/WayBackContext';
import { changeServiceError } from '@/slices/actions';
import { Loaded } from './Loaded';

/** The screens of one generation by their keys. The first one opens. */
export type Screens = Readonly<Record<string, Load>>;
export type Layouts = Readonly<Record<string, Screens>>;

interface ModuleProps {
  name: string;
  layouts: Layouts;
  /** The generation, in upper or lower case. */
  layout: string;
  /** If it is unknown, the first one opens. */
  screen?: string;
  /** Passed to every screen. */
  params?: Params;
  /** Called for each screen that opens after the first. */
  onOpen?: (screen: string) => void;
}

/** Calls back when a link leads to this page although it is already open. */
function useOpenedAgain(onOpen: () => void) {
  // Each link brings a new parameters object, even if its content is equal.
  const link = useContext(NavigationRouteContext)?.params;
  const [opened, setOpened] = useState(link);
  const open = useEffectEvent(onOpen);
  useEffect(() => {
    if (link === opened) return;
    setOpened(link);
    open();
  }, [link, opened]);
}

/**
 * A feature with all generations of its screens. It has a stack of its own, so that moving within the feature
 * doesn't involve the app's navigators.
 */
export function FeatureModule(props: ModuleProps) {
  const { name, layouts, layout: givenLayout, screen = '', onOpen } = props;
  const { inside: _inside, ...params } = props.params ?? {};
  const layout = givenLayout.toLowerCase();
  const screens = layouts[layout] ?? {};
  // An address may name any screen, also "constructor".
  const first = Object.hasOwn(screens, screen) ? screen : (Object.keys(screens)[0] ?? '');
  const store = useStore<object>();
  const route = useContext(NavigationRouteContext);
  const [stack, setStack] = useState<readonly StackEntry[]>(() => {
    const { inside }: OpensInside = route?.params ?? {};
    const isOther = inside && inside.screen !== first && Object.hasOwn(screens, inside.screen);
    return [newEntry(first), ...(isOther ? [newEntry(inside.screen, 1, inside.params)] : [])];
  });
  const hasWayBack = useContext(WayBackContext);
  useEffect(() => {
    // Clears an error that another feature has left behind.
    store.dispatch(changeServiceError(null));
  }, [store]);

  const shown = stack.at(-1);
  const isInside = stack.length > 1;
  const move = (step: StackMove) => leaveScreen(shown?.kept, () => setStack(now => moveStack(now, step)));
  useOpenedAgain(() => isInside && move({ move: 'popToTop' }));
  useHardwareBack(() => {
    move({ move: 'pop' });
    return true;
  }, isInside);

  const load = shown && screens[shown.screen];
  const place = [name, layout, shown?.screen].join('/');
  useEffect(() => {
    // For "npm run look", which prints what it shows. In development, the loader's source names the file.
    performance.mark?.(`screen ${place}`, { detail: String(load) });
  }, [place, load]);
  if (!load) return null;

  const navigate = (key: string, given?: Params) => {
    if (!(key in screens)) return;
    onOpen?.(key);
    move({ move: 'navigate', screen: key, params: given });
  };
  const returnTo = (key: string, given?: Params) => {
    if (key in screens) move({ move: 'returnTo', screen: key, params: given });
  };
  const module: OpenModule = {
    moduleName: name,
    layout,
    screen: shown.screen,
    params: { ...params, ...shown.params },
    kept: shown.kept,
    whole: shown.kept,
    navigate: navigate as OpenModule['navigate'],
    pop: given => (isInside ? move({ move: 'pop', params: given }) : leavePage(store, route?.params)),
    returnTo: returnTo as OpenModule['returnTo'],
    popToTop: () => move({ move: 'popToTop' }),
  };
  return (
    <ModuleContext.Provider value={module}>
      <WayBackContext value={hasWayBack || isInside}>
        <Loaded
          key={`${shown.screen}.${shown.id}.${shown.showing}`}
          name={nameOf(module)}
          load={load}
          props={{ ...module.params }}
        />
      </WayBackContext>
    </ModuleContext.Provider>
  );
}
