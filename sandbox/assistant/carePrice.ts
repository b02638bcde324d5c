import { selfNumber } from '../care/team/people';
import { priceInWords, valuesFor } from '../members/benefits/prices';
import { type CareTerms, careTerms } from '../members/careTerms';
import { day } from '../members/days';
import { type KindName, kindOfCare } from '../members/kindsOfCare';
import { openDelegation, openPlan } from '../members/openPlan';
import type { Plan } from '../members/plans';
import { isPaidAnywhere, priceOf, termsOf } from '../members/planTerms';
import { positionOf } from '../members/spending/spendingOf';
import { type Words, words } from '../words';
import { limitOf } from './limits';
import { dayIn } from './owing';
import { type Answer, type Asking, link, say } from './speech';

/** Whether the question is about doctors who have no contract with the plan. */
export const asksForOutside = (text: string) =>
  /\b(out|outside)([ -]of)?[ -](the |my |your )?network|fuera de (la|mi|su) red\b/i.test(text);

/** What the member pays at the moment, and where this price applies. */
function shareIn(asking: Asking, plan: Plan, kind: KindName, isOutside: boolean) {
  const prices = valuesFor(plan, kind, asking.language).map(priceInWords);
  if (isOutside)
    return words(
      `You pay *${prices.at(-1)}* with a doctor outside your network.`,
      `Usted paga *${prices.at(-1)}* con un médico fuera de su red.`,
    );
  const [price = ''] = prices;
  const { uncounted } = termsOf(plan.contract.contractNumber);
  const isCounted = !uncounted?.includes(kindOfCare(kind).rate);
  if (price !== '$0' && isCounted && limitOf(asking, 'outOfPocket')?.isOOPMet) {
    const helped = openDelegation(asking)?.person.firstName;
    return helped
      ? words(
          `${helped} has reached the limit for this year and pays *nothing* until December 31. Then it is ${price}.`,
          `${helped} ya llegó a su límite de este año: *no paga nada* hasta el 31 de diciembre. Después, ${price}.`,
        )
      : words(
          `You have reached your limit for this year, so you pay *nothing* until December 31. Then it is ${price}.`,
          `Ya llegó a su límite de este año: *no paga nada* hasta el 31 de diciembre. Después, ${price}.`,
        );
  }
  return isPaidAnywhere(kind) || plan.flags.isMedSupp
    ? words(`You pay *${price}*.`, `Usted paga *${price}*.`)
    : words(
        `You pay *${price}* with a doctor in your network.`,
        `Usted paga *${price}* con un médico de su red.`,
      );
}

/** Why the plan doesn't pay today: it never does, not yet, or not again this year. */
function unpaid(kind: KindName, { cover, visits }: CareTerms, { contract }: Plan): Words | undefined {
  const { freeForChildren = [] } = termsOf(contract.contractNumber).priceList;
  if (cover === 'none' && freeForChildren.includes(kind))
    return words('your plan doesn’t pay for this for adults.', 'su plan no paga esto a los adultos.');
  if (cover === 'none') return words('your plan doesn’t pay for this.', 'su plan no paga esto.');
  if (cover === 'usedUp')
    return words(
      `your plan pays for ${visits?.allowed} a year, and you have had ${visits?.used}. You’d pay for the next one yourself until December 31.`,
      `su plan paga ${visits?.allowed} al año y usted ya usó ${visits?.used}. La próxima la pagaría usted hasta el 31 de diciembre.`,
    );
  if (cover === 'coming') {
    const { effectiveDate: start = '' } = contract;
    return start > day()
      ? words(
          `your plan starts on ${dayIn(start, 'en')} and doesn’t pay for this before.`,
          `su plan empieza el ${dayIn(start, 'es')} y antes no paga esto.`,
        )
      : words('your plan doesn’t pay for this yet.', 'su plan todavía no paga esto.');
  }
  return undefined;
}

/** How many more times the plan pays for it this year. */
function leftThisYear({ cover, visits }: CareTerms): Words[] {
  if (cover !== 'running' || !visits) return [];
  const left = visits.allowed - visits.used;
  return [
    words(
      `It pays for ${visits.allowed} a year: you have *${left}* left until December 31.`,
      `Le paga ${visits.allowed} al año: hasta el 31 de diciembre le ${left === 1 ? 'queda' : 'quedan'} *${left}*.`,
    ),
  ];
}

const ONLY_INSIDE = words(
  'your plan doesn’t pay for this outside its network, except in an emergency.',
  'su plan no paga esto fuera de su red, salvo en una emergencia.',
);
const COVERED = words('your plan covers this.', 'su plan cubre esto.');
const ABROAD = {
  title: words('Only emergencies', 'Solo emergencias'),
  covered: words(
    'your plan pays for no other care abroad.',
    'su plan no paga otra atención en el extranjero.',
  ),
  whereTo: words(
    'In an emergency, go to the nearest hospital and keep the bill.',
    'En una emergencia, vaya al hospital más cercano y guarde la factura.',
  ),
};
const IN_EMERGENCY = words(
  'In an emergency, call 911: you don’t need our approval, and any hospital will do.',
  'En una emergencia, llame al 911: no necesita nuestra aprobación, y sirve cualquier hospital.',
);
const NEAR_YOU = words('Who does it near you: 001.', 'Quién lo hace cerca de usted: 001.');

/** Whether the plan covers it, and at what price. It is the same price as in the list of benefits. */
export function carePrice(name: Words, kind: KindName, asking: Asking): Answer | undefined {
  const { language } = asking;
  const plan = openPlan(asking);
  if (!plan) return undefined;
  const terms = careTerms(plan, kind, { person: positionOf(selfNumber(asking)) });
  const isEmergency = isPaidAnywhere(kind);
  const isOutside = asksForOutside(asking.text) && !isEmergency && !plan.flags.isMedSupp;
  const without = unpaid(kind, terms, plan);
  const { title, covered, whereTo } =
    kind === 'abroad' && !without
      ? ABROAD
      : { title: name, covered: COVERED, whereTo: isEmergency ? IN_EMERGENCY : NEAR_YOU };
  const isOnlyInside = isOutside && !without && priceOf(plan.contract.contractNumber, kind, 'OON') === 'no';
  const told = isOnlyInside
    ? [ONLY_INSIDE, NEAR_YOU]
    : [
        without ?? covered,
        ...(terms.cover === 'none' || terms.cover === 'usedUp'
          ? []
          : [shareIn(asking, plan, kind, isOutside)]),
        ...leftThisYear(terms),
        ...terms.notes,
        whereTo,
      ];
  const findCare = words('Find care', 'Buscar atención')[language];
  const links = isEmergency ? undefined : [link(1, findCare, 'findCare')];
  return [say(`*${title[language]}*: ${told.map(text => text[language]).join(' ')}`, { links })];
}
