import { listOf } from '../../table';

/** Phrases that mean something else than their words. */
const phrases = listOf(
  'bomba de insulina, bomba de leche, voice mail, voice message, mensaje de voz, an answer, go on the, go on my, go on your, assisted living, independent living, living will, cost of living, emergency abroad, emergency room in another state, emergencia en otro estado, emergencia en el extranjero, emergency contact, emergency contacts, emergency dentist, contacto de emergencia, contactos de emergencia, dentista de emergencia, take this medicine, take my medicine, take this medication, seguir pagando, seguir en el plan, seguir con el plan, seguir en el seguro, seguir con el seguro, never respond, never answer, pharmacy wont, pharmacy doesnt, office wont, office doesnt, farmacia no, consultorio no, nunca responden, nunca contestan, speak english, speak spanish, talk to, talk on, hablar ingles, hablar espanol, hablar con, para convulsiones, seizure medicine, seizure medication, seizure meds, food poisoning, covered in, covered with, cubierto de, cubierta de, cubierto con, cubierta con, bleeding gums, gums bleed, encias sangran, sangrado encias, intoxicacion por, blood work, blood test, blood tests, blood pressure, blood type, blood thinner, blood thinners, blood draw, blood count, blood bank, blood drive, flu shot, flu shots, covid shot, covid shots, allergy shot, allergy shots, tetanus shot, shot records, booster shot, shingles shot, pneumonia shot, heart healthy, face id, burn center, centro de quemados, knee brace, arm brace, back brace, life insurance, spider veins, birth control, birth certificate, date of birth, death certificate, death benefit, death benefits, heart doctor, gas station, dental bridge, kill time, presion arterial, prueba de sangre, examen de sangre, analisis de sangre, fecha de nacimiento, seguro de vida, control natal',
);

/** Without accents and punctuation, in both languages. */
const idioms = [
  // "The card doesn't work" isn't about a body or a medicine.
  /(app|card|website|site|page|plan|insurance|coverage|password|code|link|button|portal|phone|aplicacion|tarjeta|sitio|pagina|plan|seguro|aseguranza|contrasena|clave|codigo|enlace|boton|telefono)( \w+)? (not|doesnt|dont|isnt|wont|wouldnt|didnt|never|stopped|no|nunca)( (me|se))? (work\w*|help\w*|funciona\w*|sirv\w+|pasa|pas[oa]|abre)/,
  // People who are "dying" to know something are fine.
  /(muero|muerto|muerta|muriendo|morir|cai|caigo) (de|del|por) (la )?(hambre|cansancio|sueno|risa|sed|ganas|pena|verguenza|saber|ver)/,
  /(dead tired|die laughing|dying (to|for)|id die (without|for)|kill for)/,
  /(drown\w*|ahog\w+) (in|en) (paperwork|paper|bills|debt|papeles|papeleo|deudas|facturas|tramites)/,
  // Whoever asks for a visit at home isn't afraid of it.
  /(can|could|does|do|will) ((a|an|the) )?\w+ come to my (house|home)/,
  // A baby who has been born isn't coming any more, unless that was on the way.
  /acaba de nacer(?!.*(carro|coche|taxi|casa|bano|aqui))/,
  // These things fall or are cut, but nobody gets hurt.
  /(dropped|cayo|cayeron|cae|caido) (my|the|el|la|los|las) (pills|phone|card|glasses|medicine|celular|telefono|sistema|pagina|aplicacion|senal|llamada|tarjeta|lentes|pastillas)/,
  /(cut|cort\w+) (my|her|his|the|el|la|las|los|mi) (hair|nails|costs?|premium|bill|call|pelo|cabello|unas|llamada|luz|gastos|servicio|seguro)/,
  /(pego|golpeo) (duro|fuerte) (el|la) (aumento|precio|noticia|subida)/,
];

/** Phrases that are no sign of danger, although their words can be one elsewhere. */
export const harmlessWords = new RegExp(
  `\\b(${[...idioms.map(({ source }) => source), ...phrases].join('|')})\\b`,
  'g',
);
