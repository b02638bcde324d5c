import { phones } from '../../../src/texts/phones';
import { hasEnded } from '../../members/cover';
import { openPlan } from '../../members/openPlan';
import { words } from '../../words';
import { offers, say } from '../speech';
import { byPhone, type Topic } from '../topic';

const { advisors } = phones;

/** Events in a member's life, and what they mean for the plan. */
export const events: readonly Topic[] = [
  {
    asked: `
      lost my coverage, lost my insurance, lost medicaid, my plan was cancelled, you cancelled my plan, perdi
      mi seguro, perdi medicaid, me quede sin seguro, me cortaron el seguro, me cancelaron el seguro
    `,
    answer: asking => {
      const { planName } = openPlan(asking)?.contract ?? {};
      const state = hasEnded(asking)
        ? words(`*${planName}* has ended.`, `*${planName}* ya terminó.`)
        : words(`*${planName}* is still your plan.`, `*${planName}* sigue siendo su plan.`);
      const next = words(
        `Whoever loses coverage usually has *60 days* to choose another plan. Our advisors tell you what fits: *${advisors.number}*, ${advisors.hours.en}`,
        `Quien pierde su cobertura normalmente tiene *60 días* para elegir otro plan. Nuestros asesores le dicen qué le conviene: *${advisors.number}*, ${advisors.hours.es}`,
      );
      return [say(`${state[asking.language]} ${next[asking.language]}`)];
    },
  },
  {
    asked: `
      my company is closing, retire, retiring from work, me voy a
      jubilar, cerro la fabrica, lost my job, i got fired, laid off, quit my job, leave my job, left my employer, leave my employer, keep my plan if
      i quit my job, no longer work there, cobra, perdi mi trabajo, me despidieron, me corrieron del trabajo, me
      quede sin trabajo, deje mi trabajo, renuncie a mi trabajo
    `,
    answer: ({ language }) => [
      say(
        words(
          `Does your plan come from that job? Ask there on which day it ends. You can often keep it for a while, or choose another one, but *only for a limited time*. Our advisors tell you what fits, and who gets help to pay for it: *${advisors.number}*, ${advisors.hours.en}`,
          `¿Su plan viene de ese trabajo? Pregunte ahí qué día termina. Muchas veces puede conservarlo un tiempo, o elegir otro, pero *solo dentro de un plazo*. Nuestros asesores le dicen qué le conviene, y quién recibe ayuda para pagarlo: *${advisors.number}*, ${advisors.hours.es}`,
        )[language],
        { quickReplies: offers(language, words('I can’t pay my bill', 'No puedo pagar mi factura')) },
      ),
    ],
  },
  {
    asked: `
      car accident, who pays after an accident, hurt at work, two insurances, second insurance, secondary insurance,
      accidente de carro, choque mi carro, quien paga el accidente, choque quien paga, me lastime en el trabajo,
      dos seguros, segundo seguro
    `,
    answer: byPhone(
      'After an accident, or with a second plan, somebody else may have to pay first. Tell us what happened, and we sort it out with them.',
      'Después de un accidente, o con un segundo seguro, puede que a otro le toque pagar primero. Díganos qué pasó y lo aclaramos con ellos.',
    ),
  },
  {
    asked: `
      my name is wrong, name is spelled wrong, my name changed, change my name, birthday is wrong, wrong date of birth,
      mi nombre esta mal, mi nombre esta mal escrito, cambiar mi nombre, cambie de apellido, fecha de nacimiento esta mal
    `,
    answer: byPhone(
      'We correct names and birthdays with you, and send you a new card.',
      'Le ayudamos a corregir nombres y fechas de nacimiento, y le enviamos una tarjeta nueva.',
    ),
  },
];
