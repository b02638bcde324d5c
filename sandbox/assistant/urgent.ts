import { phones } from '../../src/texts/phones';
import { listOf } from '../care/table';
import { examplesOf } from './examples';
import type { Answer, Asking } from './speech';
import { told } from './topic';

const { emergency, crisis, nurseLine, counselors } = phones;

const helpInCrisis = told(
  `If you or somebody else is in danger now, call *${emergency.number}*.\nTo talk to somebody who listens, ${crisis.hours.en}, call *${crisis.number}*. You don’t have to go through this alone.\nOur nurses are there at any hour too: *${nurseLine.number}*.`,
  `Si usted u otra persona está en peligro ahora, llame al *${emergency.number}*.\nPara hablar con alguien que le escuche, ${crisis.hours.es}, llame al *${crisis.number}*. No tiene que pasar por esto a solas.\nNuestras enfermeras también contestan a toda hora: *${nurseLine.number}*.`,
);

const helpInEmergency = told(
  `This can be an emergency. Call *${emergency.number}* now, and don’t drive yourself. You don’t need our approval.\nIs it over, or are you not sure? A nurse tells you what to do, ${nurseLine.hours.en}: *${nurseLine.number}*.`,
  `Esto puede ser una emergencia. Llame al *${emergency.number}* ahora y no conduzca. No necesita nuestra aprobación.\n¿Ya pasó, o no está seguro? Una enfermera le dice qué hacer, ${nurseLine.hours.es}: *${nurseLine.number}*.`,
);

const helpAgainstViolence = told(
  `Nobody may hurt you. If you are in danger now, call *${emergency.number}*.\nOur counselors listen ${counselors.hours.en}, and help you find a safe place: *${counselors.number}*.`,
  `Nadie tiene derecho a hacerle daño. Si está en peligro ahora, llame al *${emergency.number}*.\nNuestros consejeros le escuchan ${counselors.hours.es} y le ayudan a encontrar un lugar seguro: *${counselors.number}*.`,
);

/** What people write when it can't wait. All words of one have to be there, in any order. */
const signs: readonly (readonly [help: (asking: Asking) => Answer, said: string])[] = [
  [
    helpInCrisis,
    'suicide, suicidal, kill myself, killing myself, kill himself, kill herself, hurt myself, hurting myself, harm myself, ' +
      'harming myself, hurt himself, hurt herself, self harm, cut myself, cutting myself, want to die, wants to die, wish i was dead, ' +
      'wish i were dead, better off dead, want to be dead, end my life, take my life, end it all, dont want to live, ' +
      'dont want to be alive, dont want to be here, no reason to live, cant go on living, suicidio, suicidarme, matarme, matarse, ' +
      'quiero morir, quiero morirme, quiere morir, quiere morirse, quitarme la vida, quitarse la vida, hacerme dano, lastimarme, ' +
      'no quiero vivir, no quiero seguir viviendo, mejor muerto, mejor muerta',
  ],
  [
    helpInEmergency,
    'chest pain, chest hurts, chest hurting, chest tight, chest tightness, chest pressure, heart attack, hart attack, stroke, ' +
      'face drooping, cant breathe, cannot breathe, can not breathe, cant breath, hard to breathe, trouble breathing, ' +
      'not breathing, short of breath, choking, throat closing, unconscious, wont wake up, not waking up, passed out, fainted, ' +
      'collapsed, seizure, bleeding a lot, bleeding badly, bleeding heavily, wont stop bleeding, pregnant bleeding, overdose, overdosed, ' +
      'too many pills, swallowed, fell and cant get up, dolor pecho, duele pecho, aprieta pecho, presion pecho, infarto, ataque corazon, ' +
      'derrame cerebral, no puedo respirar, no puede respirar, no respira, falta aire, ahogando, inconsciente, no despierta, ' +
      'desmayo, desmayado, desmaye, convulsion, convulsiones, sangra mucho, sangrando mucho, embarazada sangrando, sobredosis, muchas pastillas, ' +
      'se trago, me cai y no puedo levantarme',
  ],
  [
    helpAgainstViolence,
    'hits me, hit me, beats me, hurts me at home, abuse, abused, abusive, afraid of my husband, afraid of my wife, ' +
      'afraid of my partner, domestic violence, raped, me pega, me golpea, me maltrata, maltrato, abuso, violencia, violaron, ' +
      'miedo de mi esposo, miedo de mi pareja',
  ],
];

const find = examplesOf(
  signs.map(([help, said]) => [help, listOf(said)]),
  new Set(),
);

/** Nearly every letter of it is there. */
const SAID = 0.8;

/** What can't wait, whatever else the member was talking about. */
export const urgentAnswer = (asking: Asking) =>
  find(asking.text)
    .find(({ told }) => told >= SAID)
    ?.entry(asking);
