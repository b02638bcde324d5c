import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ModuleContext, nameOf } from '@/navigation/useModule';
import { holdForms } from '@/session/keptForms';
import { login } from '@/session/login';
import { PageContext } from '../page/PageContext';

export interface FormPlace {
  /** What the form is about, where what its page was opened with says too much, such as a time that may change. */
  about?: string;
  /** Tells the form from others like it on its page. */
  part?: string;
  /** Why nothing of it is kept here. */
  unkept?: string;
}

const DEVICE_FILE = /^(blob|content|data|file):/;

/** What the page is about, whatever picture or paper it was opened with. */
const inWords = (params: object | undefined) =>
  JSON.stringify(params ?? {}, (_key, value) =>
    typeof value === 'string' && DEVICE_FILE.test(value) ? undefined : value,
  );

/** The names of the forms that a page has shown. */
const shown = new WeakMap<object, Set<string>>();

/** The page as long as it is open, whichever of its steps is on display. */
function useWholePage() {
  const module = useContext(ModuleContext);
  const navigation = useContext(NavigationContext);
  return module?.whole ?? navigation;
}

/** Forgets all that was written on this page, once it is sent or given up. */
export function useForgetPage() {
  const { getState } = useStore<object>();
  const page = useWholePage();
  return () => {
    const { hold } = holdForms(getState());
    for (const name of (page && shown.get(page)) ?? []) hold(name, null);
  };
}

/** The same for the same form of the same plan, however the member comes back to it. */
function usePlace({ about, part, unkept }: FormPlace) {
  const { getState } = useStore<object>();
  const module = useContext(ModuleContext);
  const route = useContext(NavigationRouteContext);
  const page = useWholePage();
  return (fields: readonly string[]) => {
    const pageName = module ? nameOf(module) : route?.name;
    if (!page || !pageName || unkept !== undefined) return undefined;
    const { contractNumber, principalPartyId } = login.read(getState()).saveInterstitialContextRequest ?? {};
    const subject = about ?? inWords(module?.params ?? route?.params);
    const name = [contractNumber, principalPartyId, pageName, module?.step, subject, part, fields].join('\n');
    shown.set(page, (shown.get(page) ?? new Set()).add(name));
    return name;
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * The values of a form. What somebody writes into it is kept for when a reload, the end of the session or a look elsewhere
 * takes the page away. What they close themselves while the page stays is given up.
 */
export function useFormMemory<Values extends object>(initial: Values, place: FormPlace) {
  const { getState } = useStore<object>();
  const isPageHere = useContext(PageContext);
  const nameFor = usePlace(place);
  const [memory] = useState(() => {
    const name = nameFor(Object.keys(initial));
    const { recall, read, hold } = holdForms(getState());
    return {
      recall: () => (name ? (recall(name) as Partial<Values> | null | undefined) : null),
      hold: (written: Partial<Values> | null) => name && hold(name, written),
      read,
    };
  });
  const [left] = useState(memory.recall);
  const written = useRef<Partial<Values>>(left ?? {});
  const isNews = ([name, value]: [string, unknown]) => !isSame(value, initial[name as keyof Values]);
  const [values, setValues] = useState(
    left && Object.entries(left).some(isNews) ? { ...initial, ...left } : initial,
  );

  const recallLate = useEffectEvent(() => {
    const late = memory.recall();
    if (!late || Object.keys(written.current).length) return;
    written.current = late;
    setValues(now => ({ ...now, ...late }));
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
      if (isPageHere?.current) memory.hold(null);
    },
    [isPageHere, memory],
  );

  return {
    values,
    setValues,
    note(changed: Partial<Values>) {
      written.current = { ...written.current, ...changed };
      memory.hold(Object.entries(written.current).some(isNews) ? written.current : null);
    },
  };
}
