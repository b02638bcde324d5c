import { isOrdinary } from '../care/danger/ordinaryWords';
import { countries } from '../care/search/countries';
import { likeness, wordsIn } from '../care/search/spelling';

/** Words that show that somebody asks, but not what about. */
const ASKING = new Set(
  wordsIn(
    'a an the is are was am be been it its that this there these please what whats how hows show tell see could would can like ' +
      'does did do doing give get got i im ive id ill you your to of for on in at and or with so just me mine my we our us will need needs ' +
      'want know help hi hello hey if by from about some also too now today yet already still really has had he she ' +
      'they his her him them their then than why which should long mean means thing things ask question let never without go going see feel all time hit went come wants right ' +
      'el la los las un una unos como muestra muestrame mostrar ver quisiera dame hay esta estan este eso esto favor por de del en ' +
      'y o que es soy mi mis me su sus se le les lo al con para quiero necesito necesita saber ayuda hola ya ahora hoy si cual tiene ' +
      'puede puedo hacer hago llevo sigue siento todo pregunta porque aun todavia sobre ir ver mas muy fue ha he veo queda quedan toca llego ' +
      'before monday tuesday wednesday thursday friday tomorrow antes lunes martes miercoles jueves viernes pronto',
  ),
);

/** Words that say something about the subject, but less than its name does. */
const ABOUT = new Set(
  wordsIn(
    'up when any no not dont anymore cover covers covered covering coverage cost costs price much many pay find where who have plan insurance ' +
      'doctor doctors new change near first next last same other year month week day one two three people person ' +
      'husband wife son daughter kid kids child children baby mom dad mother father family ' +
      'cubre cubren cubierto cubierta cobertura cuesta cuestan precio cuanto cuanta pagar pago buscar donde quien cuando cualquier tengo seguro medico ' +
      'doctor nuevo nueva cambiar cerca otro otra ano mes semana dia dos tres esposo esposa hijo hija hijos bebe madre padre familia',
  ),
);

const SHORTEST_WITH_SLIP = 5;
const ONE_SLIP = 0.6;

/** Abbreviations and common misspellings, and words that mean the same as another one here. */
const IN_SHORT: Readonly<Record<string, string | undefined>> = {
  u: 'you',
  ur: 'your',
  r: 'are',
  pls: 'please',
  plz: 'please',
  wat: 'what',
  wats: 'what',
  appt: 'appointment',
  appts: 'appointments',
  rx: 'prescription',
  meds: 'medicine',
  er: 'emergency room',
  bil: 'bill',
  biles: 'bill',
  coverage: 'plan',
  insurance: 'plan',
  seguro: 'plan',
  aseguranza: 'plan',
  cobertura: 'plan',
  checkup: 'check up',
  laid: 'fired',
  switch: 'change',
  mensualidad: 'prima',
  clave: 'contrasena',
  gripa: 'gripe',
  escoger: 'elegir',
  celular: 'telefono',
  supervisor: 'agent',
  manager: 'agent',
  preauth: 'authorization',
  docs: 'doctors',
  doc: 'doctor',
  dr: 'doctor',
  ins: 'plan',
  // Without its accent, this could also be the Spanish word for "groins".
  ingles: 'english',
  q: 'que',
  k: 'que',
  ke: 'que',
  xq: 'porque',
  pq: 'porque',
  x: 'por',
  kiero: 'quiero',
  cel: 'telefono',
  tel: 'telefono',
  dra: 'doctor',
  doctora: 'doctor',
  medico: 'doctor',
  medica: 'doctor',
  medicos: 'doctor',
  physician: 'doctor',
  app: 'aplicacion',
};

/** Corrects misspelt words of `ABOUT`, such as "docter": otherwise they would count as much as a name. */
const withoutSlip = (word: string) =>
  word.length < SHORTEST_WITH_SLIP || ABOUT.has(word) || isOrdinary(word)
    ? word
    : ([...ABOUT].find(meant => meant.length === word.length && likeness(word, meant) >= ONE_SLIP) ?? word);

/** A state of this country, which must not be taken for the country in its name. */
const STATE = /\b(new|nuevo) m[eé]xico\b/gi;

/** In Spanish, "prima" is both a cousin and a premium, but only a cousin gets sick. */
const COUSIN =
  /\b(mi|su|una) prima (?=(est[aá] (embarazada|enferm[ao]|mal|sola|en)|tiene|vive|quiere|necesita|se)\b)/gi;

const inOurWords = (word: string) => (countries.has(word) ? 'abroad' : (IN_SHORT[word] ?? withoutSlip(word)));

const readWords = (text: string) => [
  ...new Set(
    wordsIn(text.replace(STATE, 'another state').replace(COUSIN, '')).flatMap(word =>
      inOurWords(word).split(' '),
    ),
  ),
];

export const weightOf = (word: string) => (ABOUT.has(word) ? 0.35 : 1);

export const isAbout = (word: string) => ABOUT.has(word);

/** The words that show what somebody means, or all words if none do. */
export function tellingIn(text: string) {
  const all = readWords(text);
  const telling = all.filter(word => !ASKING.has(word));
  return telling.length ? telling : all;
}
