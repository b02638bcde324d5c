/*
 * Holds the words of the code step in English and Spanish, and a hook that gives both to
 * `useTranslated`. Texts with a time in them are functions, so that each language can place it
 * where its sentence needs it.
 */
import { useTranslated } from '@/member/useLanguage';

/**
 * Several keys are also names of states, such as `accepted`, `short` or `notSent`, and
 * `VerificationCode` looks the text up by that name. Renaming one means renaming the state too.
 * The tests find the field, buttons and messages by these English words.
 */
const english = {
  label: '6-digit code',
  expires: (time: string) => `Code Expires in ${time} minutes`,
  timeIsUp: 'Code Expired',
  sendNew: 'Send a new code',
  checkAgain: 'Check again',
  checking: 'We are checking your code.',
  accepted: 'That code is right. Thank you.',
  short: 'Enter all 6 digits.',
  sent: 'Your code is on its way.',
  notSent: 'We could not send a code. Please try again.',
  refused: {
    email: 'That code is not right. Type the code in our newest email.',
    text: 'That code is not right. Type the code in our newest text message.',
    letter: 'That code is not right. Compare it with our newest letter.',
  },
  expired: 'That code no longer works. Ask for a new one.',
  unknown: 'We got no answer. Your code is still here.',
  // Null if the time of the next code isn't known: "at 3:40 PM" then becomes "later".
  enoughSent: (time: string | null) =>
    `We have sent you several codes. Type the newest one. You can ask for another ${time ? `at ${time}` : 'later'}.`,
  lockedUntil: (time: string) => `Too many tries. You can try again at ${time}.`,
  locked: 'Too many tries. Please try again later.',
};

/**
 * The type demands the same keys and functions as in English, so a text missing here fails the
 * type check.
 */
const spanish: typeof english = {
  label: 'Código de 6 dígitos',
  expires: time => `El código vence en ${time} minutos`,
  timeIsUp: 'El código venció',
  sendNew: 'Enviar otro código',
  checkAgain: 'Verificar de nuevo',
  checking: 'Estamos verificando el código.',
  accepted: 'El código es correcto. Gracias.',
  short: 'Escriba los 6 dígitos.',
  sent: 'Le enviamos el código.',
  notSent: 'No pudimos enviar el código. Inténtelo de nuevo.',
  refused: {
    email: 'El código no es correcto. Escriba el de nuestro último correo electrónico.',
    text: 'El código no es correcto. Escriba el de nuestro último mensaje de texto.',
    letter: 'El código no es correcto. Compárelo con nuestra última carta.',
  },
  expired: 'Ese código ya no sirve. Pida otro.',
  unknown: 'No recibimos respuesta. Su código sigue aquí.',
  // The time follows the sentence after a colon, as in "más tarde: 3:40 PM"; without one, a period
  // ends it.
  enoughSent: time =>
    `Ya le enviamos varios códigos. Escriba el último. Podrá pedir otro más tarde${time ? `: ${time}` : '.'}`,
  lockedUntil: time => `Demasiados intentos. Próximo intento: ${time}`,
  locked: 'Demasiados intentos. Inténtelo más tarde.',
};

export const useCodeWords = () => useTranslated(english, spanish);
