import { newYear } from '../../members/days';
import { openPlan } from '../../members/openPlan';
import { isDigital } from '../../members/plans';
import { isNextYearOffered } from '../../members/renewal';
import { PREMIUMS, premiumIn } from '../../payments/premiums';
import { prebill as english } from '../../texts/en/prebill';
import { prebill as spanish } from '../../texts/es/prebill';
import { words } from '../../words';
import { dollars } from '../../writing';
import { type Answer, type Asking, link, say } from '../speech';
import { byPhone, type Topic, told } from '../topic';

const atWork = told(
  'Your employer chooses next year’s plan, and tells you its price and until when you can change it. Ask there.',
  'Su empleador elige el plan del próximo año y le dice cuánto cuesta y hasta cuándo puede cambiarlo. Pregunte ahí.',
);
const notYet = byPhone(
  'Your plan renews by itself on January 1. We tell you in November what changes, and what it will cost.',
  'Su plan se renueva solo el 1 de enero. En noviembre le decimos qué cambia y cuánto costará.',
);

/** Whether the plan continues next year, and at what price. */
function nextYear(asking: Asking): Answer {
  const { language } = asking;
  const plan = openPlan(asking);
  const premium = PREMIUMS[plan?.contract.contractNumber ?? ''];
  if (plan?.flags.isGroup || premium?.billAssocCode) return atWork(asking);
  if (!plan || !premium || !isNextYearOffered()) return notYet(asking);
  const price = dollars(premiumIn(premium, newYear(1)));
  const text = words(
    `Your plan renews by itself on January 1: you don’t have to do anything. From then on it costs *${price} a month*.`,
    `Su plan se renueva solo el 1 de enero: no tiene que hacer nada. Desde entonces cuesta *${price} al mes*.`,
  )[language];
  if (isDigital(plan)) return [say(text)];
  const more = words('What changes: 001.', 'Qué cambia: 001.')[language];
  const page = { en: english, es: spanish }[language].offerHeader;
  return [say(`${text} ${more}`, { links: [link(1, page, 'prebill')] })];
}

/** Next year's plan. */
export const renewal: readonly Topic[] = [
  {
    needs: 'cover',
    asked: `
      renew my plan, renewal, keep my plan, keep my plan next year, my plan next year, premium next year, how much is my
      premium next year, what will my plan cost next year, does my plan renew, my plan expires, what changes next year,
      changes for next year, prices next year, renovar mi plan, renovacion, conservar mi plan, seguir con mi plan, mi plan
      del proximo ano, prima del proximo ano, cuanto costara mi plan el proximo ano, se renueva mi plan, que cambia el
      proximo ano, cambios para el proximo ano, precios del proximo ano, va a subir mi seguro,
      va a subir mi seguro el otro ano, will my insurance go up
    `,
    answer: nextYear,
  },
];
