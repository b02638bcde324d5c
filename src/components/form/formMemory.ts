import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { OpensInside } from '@/navigation/moduleStack';
import { ModuleContext, nameOf } from '@/navigation/useModule';
import { holdForms } from '@/session/keptForms';
import { login } from '@/session/login';
import { PageContext } from '../page/PageContext';

export interface FormPlace {
  /** What the form is about, if the page's parameters are too specific for that, such as a time. */
  about?: string;
  /** Identifies the form among similar ones on its page. */
  part?: string;
  /** Why the form isn't stored here. */
  unkept?: string;
  /** Fields that aren't stored, because by another day the member may not want what they had typed there. */
  passing?: readonly string[];
}

const DEVICE_FILE = /^(blob|content|data|file):/;

/** What the page is about, without the addresses of files on the device. */
const inWords = (params: object | undefined) =>
  JSON.stringify(params ?? {}, (_key, value) =>
    typeof value === 'string' && DEVICE_FILE.test(value) ? undefined : value,
  );

/** Where a form was left, so that the next sign-in can lead back to it. */
export interface FormPage {
  /** The plan that was open. */
  plan: string;
  page?: { name: string; params?: OpensInside };
  isPayment?: boolean;
}

/** What the device stores of a form. */
interface KeptText<Values = object> extends FormPage {
  values: Partial<Values>;
}

/** Identifies the plan that is open, as what was written is about it. */
export function planOf(root: object) {
  const { contractNumber, principalPartyId } = login.read(root).saveInterstitialContextRequest ?? {};
  return `${contractNumber}\n${principalPartyId}\n`;
}

/** The names of the forms that each page has shown. */
const shown = new WeakMap<object, Set<string>>();

/** Identifies the page while it is open, whichever of its steps is shown. */
function useWholePage() {
  const module = useContext(ModuleContext);
  const navigation = useContext(NavigationContext);
  return module?.whole ?? navigation;
}

/** Deletes everything written on this page, once it was sent or discarded. */
export function useForgetPage() {
  const { getState } = useStore<object>();
  const page = useWholePage();
  return () => {
    const { hold } = holdForms(getState());
    for (const name of (page && shown.get(page)) ?? []) hold(name, null);
  };
}

/** Returns a function that tells where this form is. */
export function useFormPage() {
  const { getState } = useStore<object>();
  const module = useContext(ModuleContext);
  const route = useContext(NavigationRouteContext);
  return (): FormPage => {
    const { inside: _inside, ...params }: OpensInside = JSON.parse(inWords(route?.params));
    const inside = module && { screen: module.screen, params: JSON.parse(inWords(module.params)) };
    return {
      plan: planOf(getState()),
      page: route && { name: route.name, params: inside ? { ...params, inside } : params },
    };
  };
}

/** Gives a form of the same plan the same name, however the member returns to it, and tells where it is. */
function usePlace({ about, part, unkept }: FormPlace) {
  const { getState } = useStore<object>();
  const module = useContext(ModuleContext);
  const route = useContext(NavigationRouteContext);
  const page = useWholePage();
  const findPage = useFormPage();
  return (fields: readonly string[]) => {
    const pageName = module ? nameOf(module) : route?.name;
    if (!page || !pageName || unkept !== undefined) return undefined;
    const subject = about ?? inWords(module?.params ?? route?.params);
    const name = planOf(getState()) + [pageName, module?.step, subject, part, fields].join('\n');
    shown.set(page, (shown.get(page) ?? new Set()).add(name));
    return { name, where: findPage() };
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * The values of a form. They are stored, in case a reload, the end of the session or a visit elsewhere
 * removes the page. If the member closes the form while its page stays, they are discarded.
 */
export function useFormMemory<Values extends object>(initial: Values, place: FormPlace) {
  const { getState } = useStore<object>();
  const isPageHere = useContext(PageContext);
  const findPlace = usePlace(place);
  const [memory] = useState(() => {
    const { name, where } = findPlace(Object.keys(initial)) ?? {};
    const { recall, read, hold } = holdForms(getState());
    const valuesOf = (kept: unknown) => (kept as KeptText<Values> | null | undefined)?.values;
    return {
      atHand: name ? valuesOf(recall(name)) : undefined,
      read: async () => (name ? valuesOf(await read(name)) : undefined),
      hold: (values: Partial<Values> | null) => name && hold(name, values && { values, ...where }),
    };
  });
  const left = memory.atHand;
  const written = useRef<Partial<Values>>(left ?? {});
  const isNews = ([name, value]: [string, unknown]) => !isSame(value, initial[name as keyof Values]);
  const [values, setValues] = useState(
    left && Object.entries(left).some(isNews) ? { ...initial, ...left } : initial,
  );

  const recallLate = useEffectEvent((late: Partial<Values> | undefined) => {
    if (!late || Object.keys(written.current).length) return;
    written.current = late;
    setValues(now => ({ ...now, ...late }));
  });
  useEffect(() => {
    if (left) return;
    let isHere = true;
    void memory.read().then(late => isHere && recallLate(late));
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
      const lasting = Object.entries(changed).filter(([name]) => !place.passing?.includes(name));
      written.current = { ...written.current, ...(Object.fromEntries(lasting) as Partial<Values>) };
      memory.hold(Object.entries(written.current).some(isNews) ? written.current : null);
    },
  };
}
