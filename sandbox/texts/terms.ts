/*
 * Builds the legal texts as HTML strings, looked up first by language and then by kind: TOU, Email
 * or SMS. The terms of use are a list of sections joined into one string, while the other two are
 * a single section. All are put together once, when the module loads. The outer type requires an
 * entry for each language, but the kinds are plain strings, so a misspelled kind still compiles
 * and gives undefined. Keep the sections of both languages in step, since nothing compares them.
 */
import type { Language } from '../../src/services/member/session';

/**
 * Makes one heading followed by one paragraph element per further argument, so a title with two
 * paragraphs gives three elements, and a title alone gives just the heading. The texts go in
 * unchanged, which is what lets them contain bold markup. It also means that an ampersand or angle
 * bracket meant as a character has to be written as an HTML entity. The join with an empty string
 * matters: an array put straight into a template literal would show commas between the paragraphs.
 * The sections of the terms of use are joined the same way.
 */
const section = (title: string, ...paragraphs: string[]) =>
  `<h2>${title}</h2>${paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('')}`;

/** The terms by language and kind, with markup, as the plan's lawyers would send them. */
export const terms: Readonly<Record<Language, Record<string, string>>> = {
  en: {
    TOU: [
      section(
        'What this app is for',
        'It shows you your plan, your claims and your care, and lets you write to us. It does not replace your <b>plan documents</b>: if the two ever differ, the plan documents apply.',
      ),
      section(
        'In an emergency',
        'Call <b>911</b> or go to the nearest emergency room. Nobody reads messages in this app around the clock.',
      ),
      section(
        'Your account is yours',
        'Keep your password to yourself. If somebody should help you with your plan, invite them as a caregiver instead: you choose what they may do, and can end it at any time.',
      ),
      section(
        'Amounts can change',
        'What a visit costs is an estimate until its claim is closed. Your explanation of benefits has the final amount.',
      ),
      section(
        'Your health information',
        'We use it to run your plan, and share it only as the law allows. Our <b>privacy notice</b> tells you with whom, and how to say no.',
      ),
      section(
        'When you leave the app',
        'Some links lead to companies that work with us. Their own terms apply there. We tell you before you go.',
      ),
      section(
        'If we change these terms',
        'We’ll ask you again. Without your agreement, the new ones don’t apply.',
      ),
    ].join(''),
    Email: section(
      'Email instead of paper',
      'You get your statements and letters in this app, and an email about each. You can go back to paper at any time, free of charge.',
    ),
    SMS: section(
      'Text messages',
      'We send up to five messages a month about your plan and your care. Message and data rates may apply. Reply <b>STOP</b> to end them.',
    ),
  },
  es: {
    TOU: [
      section(
        'Para qué sirve esta aplicación',
        'Le muestra su plan, sus reclamaciones y su atención médica, y le permite escribirnos. No reemplaza los <b>documentos de su plan</b>: si alguna vez difieren, se aplican los documentos del plan.',
      ),
      section(
        'En una emergencia',
        'Llame al <b>911</b> o vaya a la sala de emergencias más cercana. Nadie lee los mensajes de esta aplicación las 24 horas.',
      ),
      section(
        'Su cuenta es suya',
        'No comparta su contraseña. Si alguien debe ayudarle con su plan, invite a esa persona en “Personas que le ayudan”: usted elige lo que puede hacer, y puede terminarlo cuando quiera.',
      ),
      section(
        'Los montos pueden cambiar',
        'El costo de una consulta es un estimado hasta que se cierra la reclamación. El monto final está en su explicación de beneficios.',
      ),
      section(
        'Su información de salud',
        'La usamos para administrar su plan y la compartimos solo como permite la ley. Nuestro <b>aviso de privacidad</b> le dice con quién, y cómo decir que no.',
      ),
      section(
        'Cuando sale de la aplicación',
        'Algunos enlaces llevan a compañías que trabajan con nosotros. Allí se aplican sus propios términos. Se lo decimos antes.',
      ),
      section(
        'Si cambiamos estos términos',
        'Le preguntamos otra vez. Sin su aceptación, los nuevos no se aplican.',
      ),
    ].join(''),
    Email: section(
      'Correo electrónico en lugar de papel',
      'Recibe sus resúmenes y cartas en esta aplicación, con un correo electrónico sobre cada uno. Puede volver al papel cuando quiera, sin costo.',
    ),
    SMS: section(
      'Mensajes de texto',
      'Le enviamos hasta cinco mensajes al mes sobre su plan y su atención. Pueden aplicarse tarifas de mensajes y datos. Responda <b>STOP</b> para no recibir más.',
    ),
  },
};
