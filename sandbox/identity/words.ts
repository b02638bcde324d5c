/*
 * Holds the texts of the sign-in page in English and Spanish, and picks one of the two languages
 * from a space-separated list of locales. A list such as `es-MX en` gives `es`, and a list with
 * neither language, or no list at all, gives `en`.
 */
import type { Language } from '../../src/services/member/session';

/**
 * The parts in square brackets are places for values, so they need the same spelling in both
 * languages. The shape of this object is also the type of the Spanish one.
 */
const en = {
  title: 'Sign in',
  heading: 'Sign in to your plan',
  practice: 'This is a practice plan. Any password will do, unless you chose one in the app.',
  userId: 'User ID',
  password: 'Password',
  back: 'Back to the app',
  people: 'Who you can be',
  member: 'Member [number], born [birthday]',
  hasPassword: 'With the password chosen in the app',
  unknown: 'We don’t know this user ID. Choose one of the people below.',
  wrong: 'This is not the password that was chosen in the app.',
  locked:
    'That was wrong too many times. Wait [minutes] minutes, or choose a new password now: go back to the app and press “Forgot user ID or password?”',
};

/**
 * `typeof en` demands each key from above, but it can't notice a lost `[minutes]`.
 */
const es: typeof en = {
  title: 'Iniciar sesión',
  heading: 'Inicie sesión en su plan',
  practice:
    'Este es un plan de práctica. Sirve cualquier contraseña, a menos que eligiera una en la aplicación.',
  userId: 'Usuario',
  password: 'Contraseña',
  back: 'Volver a la aplicación',
  people: 'Quién puede ser',
  member: 'Número de miembro [number], fecha de nacimiento [birthday]',
  hasPassword: 'Con la contraseña elegida en la aplicación',
  unknown: 'No conocemos este usuario. Elija a una de las personas de abajo.',
  wrong: 'Esta no es la contraseña que se eligió en la aplicación.',
  locked:
    'Hubo demasiados intentos. Espere [minutes] minutos o elija ya una contraseña nueva: vuelva a la aplicación y toque “¿Olvidó su usuario o contraseña?”',
};

export const WORDS: Readonly<Record<Language, typeof en>> = { en, es };

/** The first of an app's languages that this provider speaks. */
export const spokenOf = (locales: unknown): Language =>
  String(locales ?? '')
    .split(' ')
    .map(locale => locale.slice(0, 2))
    .find(language => language === 'en' || language === 'es') ?? 'en';
