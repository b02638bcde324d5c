/*
 * Works out what planned treatments will cost the member and writes a letter about each. For each
 * treatment, `advanceEstimatesFor` finds the procedure and the payer on that day, and `linesOf`
 * picks a provider and words the shares. `advanceEstimateFile` builds the same list again and
 * turns one letter into a PDF or a web page.
 */
import type { Language } from '../../src/services/member/session';
import type { Asking } from '../answering';
import { type Payer, payerOf } from '../care/costs/limits';
import { networkOf, shareOf } from '../care/costs/share';
import { type Procedure, procedures } from '../care/procedures';
import type { CareProvider } from '../care/provider';
import { providers } from '../care/providers';
import { selfNumber } from '../care/team/people';
import { authorizationsOf } from '../members/claims/authorizationsOf';
import { dateInWords, day } from '../members/days';
import { languageOf, openPlan } from '../members/openPlan';
import { sees } from '../members/peopleSeen';
import { makePdf } from '../pdf';
import { words } from '../words';
import { dollars } from '../writing';

/** Planned treatments, and in how many days they are. Some offices send their letter as a web page, not as a PDF. */
const PLANNED = [
  { name: 'Knee replacement', days: 34, isPage: false },
  { name: 'MRI of the knee', days: 9, isPage: true },
];

/**
 * Takes the day of the treatment, not today, since that is when the costs arise. Without an open
 * plan there is no payer.
 */
function payerOn(date: string, asking: Asking) {
  const plan = openPlan(asking);
  return plan && payerOf(plan, selfNumber(asking), date);
}

/** The request that the plan should approve it, if any. */
const requestFor = (contract: string, { code }: Procedure) =>
  authorizationsOf(contract, 'en').find(({ details }) =>
    details.services?.some(({ procedureCd }) => procedureCd === code),
  )?.record;

/**
 * An empty list means that there is nothing to estimate, and the caller then drops the letter.
 */
function linesOf(payer: Payer | undefined, procedure: Procedure, language: Language): string[] {
  if (!payer) return [];
  // Three conditions: in the network, a fitting specialty, and a share that can be worked out.
  const doesIt = (one: CareProvider) =>
    networkOf(payer, one) !== 'OON' &&
    one.specialties.some(specialty => procedure.doneBy.includes(specialty)) &&
    shareOf(payer, one, procedure) !== undefined;
  const place = requestFor(payer.contract, procedure)?.facility;
  // The facility named in the approval request comes first, if it qualifies. Otherwise it's the
  // first provider who does.
  const provider = providers.find(one => one.name === place && doesIt(one)) ?? providers.find(doesIt);
  const share = provider && shareOf(payer, provider, procedure);
  if (!share) return [];
  // The plan pays the rest: of a total of $1,000 with $200 for the member, $800.
  return [
    `${words('With', 'Con')[language]} ${provider.name}`,
    `${words('It will cost', 'Costará')[language]}: ${dollars(share.total)}`,
    `${words('Your plan pays', 'Su plan paga')[language]}: ${dollars(share.total - share.member)}`,
    `${words('You pay', 'Usted paga')[language]}: ${dollars(share.member)}`,
    words('This is an estimate, not a bill.', 'Esto es un estimado, no una factura.')[language],
  ];
}

/** The plan's letters about the costs of planned treatments, starting with the next one. */
export function advanceEstimatesFor(asking: Asking) {
  const language = languageOf(asking);
  const isSeen = sees(asking);
  return PLANNED.flatMap(({ name, days, isPage }) => {
    // Matched by the English name, whatever the member's language.
    const procedure = procedures.find(one => one.name.en === name);
    const payer = payerOn(day({ days }), asking);
    const lines = procedure ? linesOf(payer, procedure, language) : [];
    if (!procedure || !payer || !lines.length) return [];
    const request = requestFor(payer.contract, procedure);
    // A request names its patient, so the letter is left out if the member may not see that
    // person. Without a request, it stays.
    if (request && !isSeen(request.memberFname)) return [];
    const title = procedure.name[language];
    const date = dateInWords(day({ days }), language);
    // The sort below puts web pages first, which for the present entries means day 9 before day
    // 34.
    return [{ id: `estimate-${procedure.code}`, title, date, isPage, lines: [date, '', ...lines] }];
  }).sort((one, other) => Number(other.isPage) - Number(one.isPage));
}

export function advanceEstimateFile(asking: Asking, id: string) {
  // Searching the member's own list means that an id outside it gives undefined.
  const estimate = advanceEstimatesFor(asking).find(one => one.id === id);
  if (!estimate) return undefined;
  const { title, lines, isPage } = estimate;
  if (!isPage) return { pdfData: makePdf(title, languageOf(asking), lines).toString('base64') };
  const page = `<html lang="${languageOf(asking)}"><head><meta charset="utf-8" /><title>${title}</title></head><body style="font-family: sans-serif"><h1>${title}</h1>${lines
    .map(line => `<p>${line}</p>`)
    .join('')}</body></html>`;
  // `Buffer.from` writes UTF-8, which matches the charset in the page and keeps Spanish accents
  // intact.
  return { pdfData: Buffer.from(page).toString('base64'), docType: 'html' };
}
