import type { Language } from '../../src/services/member/session';
import { homeLine } from '../account/books';
import { type Asking, refuse } from '../answering';
import { openPlan, ownerOf } from '../members/openPlan';
import { personSeen, seesEverybody } from '../members/peopleSeen';
import { type Payer, payerOf } from './costs/limits';
import { networks } from './networks';
import { selfNumber } from './team/people';

/** Requests write the language in several ways: "ES", "es", "spanish". */
export const languageIn = (language?: unknown): Language =>
  /^(es|spanish)$/i.test(String(language ?? '')) ? 'es' : 'en';

export function planFor(asking: Asking) {
  const plan = openPlan(asking);
  if (!plan) throw refuse(404, 'No plan');
  return plan;
}

/** The network whose doctors can be the member's own. */
export const networkFor = (asking: Asking) => (planFor(asking).flags.isHMO ? networks.hmo : networks.ppo);

export const payerFor = (asking: Asking, person?: string, date?: string): Payer => ({
  ...payerOf(planFor(asking), (person && personSeen(asking, person)) || selfNumber(asking), date),
  hidesFamily: !seesEverybody(asking),
});

/** The ID of a party is that of a contract. If several people are on it, the number of one of them follows. */
export const personIn = (partyId: unknown) => textIn(partyId)?.split('-')[1];

export const homeAddress = (asking: Asking) => homeLine(ownerOf(asking));

/** All fields of a query are text. A missing value may be "null". */
export const textIn = (value: unknown): string | undefined =>
  value === undefined || value === null || value === '' || value === 'null' ? undefined : String(value);

export function numberIn(value: unknown): number | undefined {
  const text = textIn(value);
  return text === undefined || Number.isNaN(Number(text)) ? undefined : Number(text);
}

/** From a list, or from a text that contains one. */
export const listIn = (value: unknown, mark: string | RegExp = ','): string[] =>
  (Array.isArray(value) ? value : [textIn(value) ?? ''])
    .flatMap(entry => String(entry).split(mark))
    .map(entry => entry.trim())
    .filter(Boolean);
