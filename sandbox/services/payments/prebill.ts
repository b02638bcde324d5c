/*
 * Answers the requests a member's app makes around renewing a plan: the prices of both years, a
 * comparison of costs, the texts shown afterwards, and the renewal itself. Each answer starts from
 * the plan that is open in the call. The comparison turns plan terms into rows and rows into
 * sections in the member's language, while the texts depend on who pays the premium and how.
 * Reading changes nothing here; the renewal goes through its checks first and tells of a helper's
 * part last.
 */
import { isAutomatic, payerOf } from '../../../src/member/payments/whatToPay';
import type { Language } from '../../../src/services/member/session';
import {
  type ComparedSection,
  type PreBillContent,
  preBillOperations,
} from '../../../src/services/older/prebill';
import { phones } from '../../../src/texts/phones';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer } from '../../answering';
import { mustNotHaveEnded } from '../../members/cover';
import { day, newYear } from '../../members/days';
import { languageOf, openPlan } from '../../members/openPlan';
import { priceOf, termsOf } from '../../members/planTerms';
import { isNextYearOffered, renew } from '../../members/renewal';
import { openPlanFor } from '../../payments/plans';
import { PREMIUMS, premiumIn } from '../../payments/premiums';
import { tellOfHelp } from '../../post/tellOfHelp';
import type { Words } from '../../words';

/** What something costs this year and next year. Only premiums change: estimates for next year use the same terms. */
type Row = readonly [name: Words, now?: string, then?: string];

/**
 * Zero counts as no amount, just like a missing one, so both give undefined instead of "$0". An
 * amount of 4500 becomes "$4,500".
 */
const dollars = (amount?: number) => (amount ? `$${amount.toLocaleString('en-US')}` : undefined);

function costsOf(contract?: string): Row[] {
  // The fallback covers terms without INN limits: both amounts are then undefined, and the rows
  // keep their names but have no values.
  const { deductible, outOfPocket } = termsOf(contract).limits.INN ?? {};
  return [
    [{ en: 'Deductible', es: 'Deducible' }, dollars(deductible), dollars(deductible)],
    [
      { en: 'Most you pay in a year', es: 'Lo máximo que paga en un año' },
      dollars(outOfPocket),
      dollars(outOfPocket),
    ],
  ];
}

/**
 * The first entry of each pair is the key that priceOf looks up, and the second is the name on the
 * screen. A new kind of visit needs a price under the same key.
 */
const VISITS = [
  ['visit', { en: 'Your own doctor', es: 'Su médico' }],
  ['specialist', { en: 'A specialist', es: 'Un especialista' }],
  ['urgent', { en: 'Urgent care', es: 'Atención urgente' }],
] as const;

const visitsOf = (contract?: string): Row[] =>
  VISITS.map(([care, name]) => [name, priceOf(contract, care), priceOf(contract, care)]);

/**
 * The name becomes the text, and whatever follows it becomes one value object per year, in the
 * order of the row. A missing amount keeps its place, so next year's value can't slip into this
 * year's column.
 */
const rows = (list: readonly Row[], language: Language) =>
  list.map(([name, ...values]) => ({ text: name[language], grouping: values.map(value => ({ value })) }));

const comparison = (language: Language, contract?: string): ComparedSection[] => [
  {
    text: language === 'es' ? 'Lo que paga' : 'What you pay',
    categories: rows(costsOf(contract), language),
  },
  {
    text: language === 'es' ? 'Consultas' : 'Visits',
    categories: [
      {
        text: language === 'es' ? 'Copagos por consulta' : 'Copays for each visit',
        subCategories: rows(visitsOf(contract), language),
      },
    ],
  },
];

/**
 * The tuples are taken apart by position in thanksFor, so both languages must keep the same order:
 * the introduction, then the link, then the text after it.
 */
const words: Readonly<
  Record<
    Language,
    {
      thanks: readonly string[];
      /** By who pays the premium. Members don't pay anything here if their employer does. */
      newPrice: Readonly<Record<'member' | 'plan', string>>;
      /** A link, and the text after it. */
      toPay: readonly [string, string];
      /** The same for bills by email, with an introduction. */
      confirmation: readonly [intro: string, link: string, text: string];
    }
  >
> = {
  en: {
    thanks: ['Your coverage goes on without a gap.', 'You keep your member ID card and your doctors.'],
    newPrice: {
      member: 'The first bill at the new price is the one for January.',
      plan: 'We’ll collect the new price starting in January.',
    },
    toPay: ['Pay your premium', 'before the new year begins.'],
    confirmation: ['What you can do now:', 'Go paperless', 'and get your bills by email.'],
  },
  es: {
    thanks: ['Su cobertura sigue sin interrupción.', 'Conserva su tarjeta de miembro y sus médicos.'],
    newPrice: {
      member: 'La primera factura con el nuevo precio es la de enero.',
      plan: 'Cobramos el nuevo precio a partir de enero.',
    },
    toPay: ['Pague su prima', 'antes de que empiece el nuevo año.'],
    confirmation: [
      'Lo que puede hacer ahora:',
      'Olvídese del papel',
      'y reciba sus facturas por correo electrónico.',
    ],
  },
};

/** What happens next for members who keep their plan. */
function thanksFor(call: Asking): Pick<PreBillContent, 'thanks' | 'confirmation'> {
  const { thanks, newPrice, toPay, confirmation } = words[languageOf(call)];
  const plan = openPlanFor(call);
  const payer = payerOf(plan);
  // Premiums taken from a pension count as collected even without an automatic payment. Without an
  // open plan, this can be undefined, which the conditions below treat as false.
  const isCollected = payer === 'pension' || (plan && isAutomatic(plan));
  // At most one of isCollected and isOwn holds. If neither does, for example because an employer
  // pays, the thanks have just the two general sentences and nothing about a new price.
  const isOwn = payer === 'member' && !isCollected;
  // Splits off the introduction because the link for paying goes between it and the paperless
  // link. The confirmation has five texts either way (1 + 2 + 2): two empty ones hold the place of
  // the payment link, so the paperless link stays fourth.
  const [intro, ...paperless] = confirmation;
  return {
    thanks: [...thanks, ...(isCollected ? [newPrice.plan] : isOwn ? [newPrice.member] : [])],
    confirmation: [intro, ...(isOwn ? toPay : ['', '']), ...paperless],
  };
}

answer(preBillOperations, {
  getPrebill: call => {
    const { planId = '', planName, contractNumber = '' } = openPlan(call)?.contract ?? {};
    const premium = PREMIUMS[contractNumber];
    // A contract without an entry in PREMIUMS costs 0 in both years, and premiumIn isn't called
    // for it.
    const priceFrom = (month: string) => (premium ? premiumIn(premium, month) : 0);
    // Both entries in memberPlans have the same planId, so planVariation is what tells them apart:
    // '01' has the premium as of today, '02' the one for the new year. Until next year is on
    // offer, the list is empty.
    return {
      data: {
        prebillContent: {
          pageId: ['prebill', 'prebillThankyou', 'prebillComparision'],
          activityId: ['renew', 'view', 'compare'],
          eventId: ['click'],
          ...thanksFor(call),
          agentPhone: phones.memberServices.number,
        },
        memberPlans: isNextYearOffered()
          ? [
              { planId, planVariation: '01', planName, premiumAmount: priceFrom(day()) },
              { planId, planVariation: '02', planName, premiumAmount: priceFrom(newYear(1)) },
            ]
          : [],
      },
    };
  },
  getComparision: call => ({ data: comparison(languageOf(call), openPlan(call)?.contract.contractNumber) }),
  eventTracking: () => ({}),
  messageCenter: call => {
    // Both checks must stay ahead of renew: when one of them throws, nothing has been renewed and
    // no message about a helper goes out.
    checkMayChange(call);
    mustNotHaveEnded(call);
    renew(call);
    tellOfHelp(call, 'renewedByHelper');
    return {};
  },
});
