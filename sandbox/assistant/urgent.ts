import { phones } from '../../src/texts/phones';
import { wordsIn } from '../care/search/spelling';
import type { Asking } from './speech';
import { told } from './topic';

const { emergency, crisis, nurseLine } = phones;

/** Words as `wordsIn` gives them: "can't" is "cant". */
const HARM =
  /\b(suicid\w*|(kill|hurt|harm|cut)(ing)? (my|him|her|them)sel\w+|(want|wants|wish) to (die|be dead)|end (my life|it all)|dont want to live|matar(me|se)|quier[eo] (morir|matar)\w*|quitar(me|se) la vida|hacerme dano|lastimarme|no quiero vivir)\b/;
const EMERGENCY =
  /\b(chest pains?|pain in (my|the|his|her) chest|chest hurts|heart attack|stroke|(cant|cannot|hard to|trouble) breath\w*|not breathing|unconscious|passed out|bleeding (a lot|badly|heavily)|overdose\w*|dolor (de|en el) pecho|duele el pecho|infarto|derrame|no (puedo|puede) respirar|no respira|inconsciente|desmay\w+|sobredosis|sangr\w+ mucho)\b/;

const helpInCrisis = told(
  `If you or somebody else is in danger now, call *${emergency.number}*.\nTo talk to somebody who listens, ${crisis.hours.en}, call *${crisis.number}*. You don’t have to go through this alone.\nOur nurses are there at any hour too: *${nurseLine.number}*.`,
  `Si usted u otra persona está en peligro ahora, llame al *${emergency.number}*.\nPara hablar con alguien que le escuche, ${crisis.hours.es}, llame al *${crisis.number}*. No tiene que pasar por esto a solas.\nNuestras enfermeras también contestan a toda hora: *${nurseLine.number}*.`,
);

const helpInEmergency = told(
  `This can be an emergency. Call *${emergency.number}* now, and don’t drive yourself. You don’t need our approval.\nIs it over, or are you not sure? A nurse tells you what to do, ${nurseLine.hours.en}: *${nurseLine.number}*.`,
  `Esto puede ser una emergencia. Llame al *${emergency.number}* ahora y no conduzca. No necesita nuestra aprobación.\n¿Ya pasó, o no está seguro? Una enfermera le dice qué hacer, ${nurseLine.hours.es}: *${nurseLine.number}*.`,
);

/** What can't wait, whatever else the member was talking about. */
export function urgentAnswer(asking: Asking) {
  const said = wordsIn(asking.text).join(' ');
  if (HARM.test(said)) return helpInCrisis(asking);
  return EMERGENCY.test(said) ? helpInEmergency(asking) : undefined;
}
