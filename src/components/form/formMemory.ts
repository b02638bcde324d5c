import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ModuleContext, nameOf } from '@/navigation/useModule';
import { holdForms } from '@/session/keptForms';
import { login } from '@/session/login';
import { PageContext } from '../page/PageContext';

export interface FormPlace {
  /** Tells the form from others like it on this page, such as those for other people. */
  about?: string;
  /** Why nothing of it is kept here. */
  unkept?: string;
}

const DEVICE_FILE = /^(blob|content|data|file):/;

/** What the page is about, whatever picture or paper it was opened with. */
const inWords = (params: object | undefined) =>
  JSON.stringify(params ?? {}, (_key, value) =>
    typeof value === 'string' && DEVICE_FILE.test(value) ? undefined : value,
  );

/** A page is known by its plan, its name and what it was opened with. */
function usePageName() {
  const { getState } = useStore<object>();
  const module = useContext(ModuleContext);
  const route = useContext(NavigationRouteContext);
  return () => {
    const { contractNumber, principalPartyId } = login.read(getState()).saveInterstitialContextRequest ?? {};
    const page = module ? nameOf(module) : route?.name;
    return page && [contractNumber, principalPartyId, page, inWords(module?.params ?? route?.params)].join();
  };
}

/** Forgets all that was written on this page, once it is sent or given up. */
export function useForgetPage() {
  const { getState } = useStore<object>();
  const pageName = usePageName();
  return () => holdForms(getState()).forget(`${pageName()}\n`);
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Keeps what somebody writes into a form, for when a reload, the end of the session or a look elsewhere takes the page
 * away. What they close themselves while the page stays is given up.
 */
export function useFormMemory<Values extends object>(
  initial: Values,
  { about = '', unkept }: FormPlace,
  onLateRecall: (values: Partial<Values>) => void,
) {
  const { getState } = useStore<object>();
  const step = useContext(ModuleContext)?.step;
  const page = useContext(PageContext);
  const pageName = usePageName();
  const [memory] = useState(() => {
    const place = unkept === undefined ? pageName() : undefined;
    const name = place && [place, step, about, Object.keys(initial)].join('\n');
    const { recall, read, hold } = holdForms(getState());
    return {
      recall: () => (name ? (recall(name) as Partial<Values> | null | undefined) : null),
      hold: (written: Partial<Values> | null) => name && hold(name, written),
      read,
    };
  });
  const [left] = useState(memory.recall);
  const written = useRef<Partial<Values>>(left ?? {});

  const recallLate = useEffectEvent(() => {
    const late = memory.recall();
    if (!late || Object.keys(written.current).length) return;
    written.current = late;
    onLateRecall(late);
  });
  useEffect(() => {
    if (left !== undefined) return;
    let isHere = true;
    void memory.read().then(() => isHere && recallLate());
    return () => {
      isHere = false;
    };
  }, [left, memory]);
  useEffect(
    () => () => {
      if (page?.isHere.current) memory.hold(null);
    },
    [page, memory],
  );

  const isNews = ([name, value]: [string, unknown]) => !isSame(value, initial[name as keyof Values]);
  return {
    /** As it was left, or as it begins. */
    first: left && Object.entries(left).some(isNews) ? { ...initial, ...left } : initial,
    note(changed: Partial<Values>) {
      written.current = { ...written.current, ...changed };
      memory.hold(Object.entries(written.current).some(isNews) ? written.current : null);
    },
  };
}
