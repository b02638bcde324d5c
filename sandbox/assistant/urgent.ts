import { phones } from '../../src/texts/phones';
import { dangerIn } from '../care/danger/dangerIn';
import type { Danger } from '../care/danger/signs';
import type { Answer, Asking } from './speech';
import { spokenLanguage } from './spokenLanguage';
import { told } from './topic';

const { emergency, crisis, nurseLine, counselors } = phones;

const help: Readonly<Record<Danger, (asking: Asking) => Answer>> = {
  crisis: told(
    `Call *${crisis.number}* now: somebody listens, ${crisis.hours.en}. You don’t have to go through this alone.\nHave you taken something, are you hurt, or is somebody in danger this minute? Call *${emergency.number}*.\nOur nurses are there at any hour too: *${nurseLine.number}*.`,
    `Llame ahora al *${crisis.number}*: alguien le escucha ${crisis.hours.es}. No tiene que pasar por esto sin ayuda.\n¿Tomó algo, tiene una herida o alguien está en peligro en este momento? Llame al *${emergency.number}*.\nNuestras enfermeras también contestan a toda hora: *${nurseLine.number}*.`,
  ),
  emergency: told(
    `This may be an emergency. Call *${emergency.number}* now, and don’t drive yourself. You don’t need our approval.\nCall ${emergency.number} even if it has passed or you aren’t sure.\nDid you mean something else? Ask me in other words, or ask a nurse, ${nurseLine.hours.en}: *${nurseLine.number}*.`,
    `Esto puede ser una emergencia. Llame al *${emergency.number}* ahora y no maneje. No necesita nuestra aprobación.\nLlame al ${emergency.number} aunque ya haya pasado o tenga dudas.\n¿Quería decir otra cosa? Pregúnteme con otras palabras, o pregunte a una enfermera, ${nurseLine.hours.es}: *${nurseLine.number}*.`,
  ),
  violence: told(
    `Nobody has the right to hurt you. If you are in danger now, call *${emergency.number}*.\nOur counselors listen ${counselors.hours.en}, and help you find a safe place: *${counselors.number}*.`,
    `Nadie tiene derecho a hacerle daño. Si está en peligro ahora, llame al *${emergency.number}*.\nNuestros consejeros le escuchan ${counselors.hours.es} y le ayudan a encontrar un lugar seguro: *${counselors.number}*.`,
  ),
};

/** The answer to an emergency, whatever the conversation was about, and whether the text also asks something else. */
export function urgentAnswer(asking: Asking) {
  const found = dangerIn(asking.text);
  if (!found) return undefined;
  const language = spokenLanguage(asking.text, asking.language);
  return { answer: help[found.danger]({ ...asking, language }), asksMore: found.asksMore };
}
