/*
 * Gives the text of the list of covered drugs in the member's language, one string for each
 * paragraph. The title is separate from the paragraphs.
 */
import type { Language } from '../../src/services/member/session';
import { words } from '../words';

/**
 * Holds both languages, so whoever uses it has to pick one. `coveredMedicines` has already done so
 * for its lines.
 */
export const drugListTitle = words('List of covered drugs', 'Lista de medicinas cubiertas');

/** All demo plans that cover medicines cover the same ones. */
const KINDS = [
  words(
    'Generic medicines: amlodipine, amoxicillin, atorvastatin, levothyroxine, lisinopril, metformin, vitamin D.',
    'Medicinas genéricas: amlodipino, amoxicilina, atorvastatina, levotiroxina, lisinopril, metformina, vitamina D.',
  ),
  words(
    'Brand-name medicines: apixaban, insulin glargine, tiotropium.',
    'Medicinas de marca: apixabán, insulina glargina, tiotropio.',
  ),
  words(
    'Specialty medicines, with our approval: adalimumab, etanercept.',
    'Medicinas especializadas, con nuestra aprobación: adalimumab, etanercept.',
  ),
  words(
    'Your benefits in the app say what you pay for each kind. Any pharmacy in your network has them.',
    'Sus beneficios en la aplicación dicen cuánto paga por cada tipo. Las tiene cualquier farmacia de su red.',
  ),
];

/**
 * Keeps the order of `KINDS`, whose last paragraph refers to the kinds listed before it.
 */
export const coveredMedicines = (language: Language) => KINDS.map(kind => kind[language]);
