import { phones } from '../../src/texts/phones';
import { coverOf, hasEnded } from '../members/cover';
import { openDelegation, openPlan } from '../members/openPlan';
import { words } from '../words';
import { dayIn } from './owing';
import { type Answer, type Asking, link, say } from './speech';
import type { Topic } from './topic';

const { advisors, memberServices } = phones;

function planOver(asking: Asking): Answer {
  const { planName, expirationDate } = openPlan(asking)?.contract ?? {};
  const end = dayIn(expirationDate, asking.language);
  return [
    say(
      words(
        `*${planName}* ended on ${end}. It pays only for care up to that day: see your claims.\nYou usually have 60 days from then to choose another plan: call *${advisors.number}*, ${advisors.hours.en}`,
        `*${planName}* terminó el ${end}. Solo paga la atención hasta ese día: vea sus reclamaciones.\nNormalmente tiene 60 días desde entonces para elegir otro plan: llame al *${advisors.number}*, ${advisors.hours.es}`,
      )[asking.language],
    ),
  ];
}

function forTeethAlone(asking: Asking): Answer {
  const { planName } = openPlan(asking)?.contract ?? {};
  const benefits = words('your benefits', 'sus beneficios')[asking.language];
  return [
    say(
      words(
        `*${planName}* pays for your teeth only. What it covers is under 001.\nDo you have a health plan with us too? Open that plan, and ask me there.`,
        `*${planName}* paga solo la atención dental. Lo que cubre está en 001.\n¿También tiene un plan médico con nosotros? Abra ese plan y pregúnteme allí.`,
      )[asking.language],
      { links: [link(1, benefits, 'benefits')] },
    ),
  ];
}

/** For those who may only view the plan, because the pages for changes don't open for them. */
function forLookingAlone({ language }: Asking, owner: string): Answer {
  return [
    say(
      words(
        `You can look at ${owner}’s plan, but not change it. ${owner} can do this, or let you do it, in their own app or by phone: *${memberServices.number}*, ${memberServices.hours.en}`,
        `Usted puede ver el plan de ${owner}, pero no cambiarlo. ${owner} puede hacerlo, o darle permiso, en su propia aplicación o por teléfono: *${memberServices.number}*, ${memberServices.hours.es}`,
      )[language],
    ),
  ];
}

/** Answers a topic for the open plan, and with the rights of the person who asks. */
export function tell({ needs, isChange, answer }: Topic, asking: Asking): Answer {
  const plan = openPlan(asking);
  const { access, person } = openDelegation(asking) ?? {};
  if (isChange && access === 'view') return forLookingAlone(asking, person?.firstName ?? '');
  if (needs && hasEnded(asking)) return planOver(asking);
  return needs === 'medical cover' && plan && coverOf(plan) === 'none'
    ? forTeethAlone(asking)
    : answer(asking);
}
