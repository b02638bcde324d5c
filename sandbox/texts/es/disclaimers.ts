/*
 * Holds the Spanish notices a member reads before leaving the app for another company's page, one
 * constant per destination. They share the two button labels and otherwise differ in how much they
 * explain: some list what can be done there, others give only a title and a sentence. `es.ts`
 * picks up `ardevo`, `generic` and `prime` by these export names.
 */
import type { DisclaimerTexts } from '../../../src/texts/disclaimers';

/**
 * Spread first in each notice, so a notice could replace a label by naming the key after the
 * spread. None does so now, and a change here alters all seven.
 */
const buttons = { headerYesButton: 'Continuar', headerNoButton: 'Quedarme aquí' };

/**
 * `bodyDescriptionTwo` is one string whose `\n` breaks separate three actions; keep one action per
 * line when editing.
 */
export const prime: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne:
    'De sus medicinas se encarga nuestra farmacia asociada. La página siguiente es de ella.',
  bodyTitle: 'Qué puede hacer allí',
  bodyDescriptionTwo: 'Ver cuánto cuesta una medicina\nPedir una renovación\nEncontrar una farmacia cerca',
  FooterContent: 'Esa página tiene sus propios términos y reglas de privacidad.',
};

export const ardevo: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne:
    'De las recompensas y los descuentos se encarga otra empresa. La página siguiente es de ella.',
  bodyTitle: 'Qué puede hacer allí',
  bodyDescriptionTwo: 'Ver sus puntos\nElegir una recompensa\nEncontrar descuentos para miembros',
  FooterContent: 'Esa página tiene sus propios términos y reglas de privacidad.',
};

/**
 * Names no company and promises nothing about the next page, so it suits destinations without a
 * notice of their own. It leaves out the body and the footer; its single description already
 * mentions the separate terms.
 */
export const generic: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne:
    'La página siguiente es de otra empresa. Tiene sus propios términos y reglas de privacidad.',
};

export const zerozuz: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne: 'Su centro de atención tiene su propia página. Ya le conoce como paciente.',
};

/**
 * Has a footer but no body, so the presence of one does not imply the other.
 */
export const amwell: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne: 'Los especialistas le atienden por video en la página de nuestro socio.',
  FooterContent: 'Nuestro socio tiene sus propios términos y reglas de privacidad.',
};

export const mequilibrium: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne: 'meQuilibrium ayuda a preocuparse menos. La página siguiente es de ellos.',
  bodyTitle: 'Qué puede hacer allí',
  bodyDescriptionTwo: 'Descubrir qué le desgasta\nHacer ejercicios cortos\nDormir mejor',
  FooterContent: 'Esa página tiene sus propios términos y reglas de privacidad.',
};

/**
 * The footer also carries the crisis number 988, because readers of this notice are looking for
 * mental health help. Keep it when the terms sentence is reworded.
 */
export const lucet: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'Va a salir de la aplicación',
  headerDescriptionOne:
    'Lucet busca ayuda de salud mental para nuestros miembros. La página siguiente es de ellos.',
  bodyTitle: 'Qué puede hacer allí',
  bodyDescriptionTwo: 'Contar qué le preocupa\nEncontrar a quien le ayude\nAcordar una primera charla',
  FooterContent:
    'Esa página tiene sus propios términos y reglas de privacidad. En una crisis, llame al 988 a cualquier hora.',
};
