import type { OutsideApp } from '../../src/services/member/account';
import type { Language } from '../../src/services/member/session';
import type { Asking } from '../answering';
import { day } from '../members/days';
import { contractOf, languageOf, planMemory } from '../members/openPlan';

const READS: Readonly<Record<Language, Readonly<Record<string, string>>>> = {
  en: {
    larkstep: 'Reads claims and medicines',
    ledgerleaf: 'Reads what was paid',
    oldharbor: 'Read about visits',
  },
  es: {
    larkstep: 'Lee las reclamaciones y medicinas',
    ledgerleaf: 'Lee lo que se pagó',
    oldharbor: 'Leía las consultas',
  },
};

const APPS = (): OutsideApp[] => [
  { id: 'larkstep', appName: 'Larkstep', Status: 'active', startDate: day({ months: -9 }) },
  // Some apps have no status.
  { id: 'ledgerleaf', appName: 'Ledgerleaf', startDate: day({ months: -4 }) },
  {
    id: 'oldharbor',
    appName: 'Old Harbor Health',
    Status: 'expired',
    startDate: day({ years: -2 }),
    endDate: day({ years: -1 }),
  },
];

/** The only member who has given other apps access. Her helpers see them too. */
const OPEN = 'C1001';

const appsOf = (asking: Asking) =>
  planMemory(asking).get('outsideApps', () => (contractOf(asking) === OPEN ? APPS() : []));

export const outsideApps = (asking: Asking): OutsideApp[] =>
  appsOf(asking).map(app => ({ ...app, reads: READS[languageOf(asking)][app.id] }));

export function stopApp(asking: Asking, id: string) {
  const app = appsOf(asking).find(known => known.id === id);
  if (app) Object.assign(app, { Status: 'stopped', endDate: day() });
  return app !== undefined;
}
