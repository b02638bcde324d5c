/*
 * Holds the wording, in English and Spanish, of the emails that tell members what a helper has
 * done. The keys are the kinds of news that tellOfHelp accepts, since its parameter takes its type
 * from this table; its list ABOUT_PERSON holds plain strings, so a key renamed here must be
 * renamed there by hand. Only titles contain [what]. tellOfHelp passes the helper's name first and
 * the details after it, so autopayStarted and paidWithYours, with two marks, need one detail from
 * their callers. The key is also part of what tellOfHelp counts as the same kind, so news under
 * two keys is never joined into one email.
 */
import { words } from '../words';

/**
 * Spread into each entry, so that the way of sending is set in one place. Without “as const”, the
 * type of way would widen to string, which doesn't fit Way in post.ts, where only 'letter',
 * 'email' and 'text' are allowed. The spread stands first in each entry, so an entry that needs
 * another way can name its own after it, and the later property wins. With 'email' and no address
 * given, sendTo takes the address from emailOf. It also turns line breaks in a title into spaces,
 * which matters here because each title starts with a name.
 */
const byEmail = { way: 'email' } as const;

/**
 * Shared by paymentPlanned and paymentChanged, where the payment still stands and can be looked
 * up; paymentCanceled has its own text, because there is nothing left to cancel. It must fit both
 * cases and contains no [what], so neither needs a detail from the caller. The screen's name is
 * also written out in autopayPaused, so both places change together if the app renames it. An
 * example: a helper schedules a payment and changes it two minutes later. The keys differ, so
 * tellOfHelp finds no earlier time for the second one, and both emails go out at once with
 * different titles and this same text.
 */
const SEE_SCHEDULED = words(
  'In the app, “Scheduled Payments” shows it, and the card or account that pays. You can cancel it there.',
  'En la aplicación, “Pagos programados” lo muestra, con la tarjeta o cuenta que paga. Puede cancelarlo ahí.',
);

/**
 * What a helper has done for a member, whose name is `[what]`. Care and doctors come last, because locked phones show
 * the first words to everybody.
 */
export const NEWS_OF_HELP = {
  paymentPlanned: {
    ...byEmail,
    title: words('[what] scheduled a payment for you', '[what] programó un pago para usted'),
    text: SEE_SCHEDULED,
  },
  autopayStarted: {
    ...byEmail,
    title: words(
      '[what] turned on autopay with a card or account (ending in [what])',
      '[what] activó el pago automático con una tarjeta o cuenta (que termina en [what])',
    ),
    text: words(
      'We now collect your premium from it each month. You can stop that in the app, under “Payments”.',
      'Desde ahora cobramos su prima de ahí cada mes. Puede detenerlo en la aplicación, en “Pagos”.',
    ),
  },
  paymentChanged: {
    ...byEmail,
    title: words(
      '[what] changed one of your scheduled payments',
      '[what] cambió uno de sus pagos programados',
    ),
    text: SEE_SCHEDULED,
  },
  paymentCanceled: {
    ...byEmail,
    title: words(
      '[what] canceled one of your scheduled payments',
      '[what] canceló uno de sus pagos programados',
    ),
    text: words(
      'In the app, “Payments” shows what you owe. You can pay it there.',
      'En la aplicación, “Pagos” muestra lo que debe. Puede pagarlo ahí.',
    ),
  },
  autopayPaused: {
    ...byEmail,
    title: words('[what] paused your autopay', '[what] pausó su pago automático'),
    text: words(
      'Until it continues, please pay your premium yourself. In the app, “Scheduled Payments” shows when that is.',
      'Hasta que continúe, la prima la paga usted. En la aplicación, “Pagos programados” muestra cuándo sigue.',
    ),
  },
  autopayEnded: {
    ...byEmail,
    title: words('[what] turned off your autopay', '[what] desactivó su pago automático'),
    text: words(
      'To stay covered, pay each premium yourself, or turn on autopay again in the app, under “Payments”.',
      'Para no perder su cobertura, pague usted cada prima, o vuelva a activar el pago automático en la aplicación, en “Pagos”.',
    ),
  },
  paidWithYours: {
    ...byEmail,
    title: words(
      '[what] made a payment of [what] with your card or account',
      '[what] hizo un pago de [what] con su tarjeta o cuenta',
    ),
    text: words(
      'It was for your plan. You’ll find it in the app, under “Payment History”. If you didn’t want it, call us.',
      'Fue para su plan. Lo encuentra en la aplicación, en “Historial de pagos”. Si no lo quería, llámenos.',
    ),
  },
  methodPreferred: {
    ...byEmail,
    title: words(
      '[what] chose the card or account for your payments',
      '[what] eligió la tarjeta o cuenta para sus pagos',
    ),
    text: words(
      'When you pay, the app suggests it first. You can choose another one there.',
      'Cuando pague, la aplicación la propondrá primero. Ahí puede elegir otra.',
    ),
  },
  methodRemoved: {
    ...byEmail,
    title: words(
      '[what] removed a card or account from your plan',
      '[what] quitó una tarjeta o cuenta de su plan',
    ),
    text: words(
      'If you still want to pay with it, save it again in the app, under “Payments”.',
      'Si todavía quiere pagar con ella, vuelva a guardarla en la aplicación, en “Pagos”.',
    ),
  },
  callByHelper: {
    ...byEmail,
    title: words('[what] arranged a call for you', '[what] programó una llamada para usted'),
    text: words(
      'If you had arranged one yourself, it has a new time now. Look at the day, the time and the number in the app, and change them if you like. You’ll find the nurse’s call on the home page.',
      'Si usted ya había programado una, ahora tiene otra hora. Revise el día, la hora y el número en la aplicación, y cámbielos si quiere. La llamada de enfermería está en la página de inicio.',
    ),
  },
  renewedByHelper: {
    ...byEmail,
    title: words('[what] kept your plan for next year', '[what] conservó su plan para el próximo año'),
    text: words(
      'It may cost more from January 1. If you want another plan instead, call us.',
      'Puede costar más desde el 1 de enero. Si prefiere otro plan, llámenos.',
    ),
  },
  appealByHelper: {
    ...byEmail,
    title: words('[what] sent an appeal for you', '[what] envió una apelación por usted'),
    text: words(
      'You’ll find it in the app, under “Appeals”. If you want to add something, such as a letter from your doctor, call us.',
      'La encuentra en la aplicación, en “Apelaciones”. Si quiere agregar algo, como una carta de su médico, llámenos.',
    ),
  },
  doctorByHelper: {
    ...byEmail,
    title: words('[what] made a change to your plan', '[what] hizo un cambio en su plan'),
    text: words(
      'Please look at it in the app before your next visit. If you don’t want it, choose again there or call us. It is about the primary care doctor, under “Care team”.',
      'Revíselo en la aplicación antes de su próxima consulta. Si no lo quiere, vuelva a elegir ahí o llámenos. Se trata del médico de cabecera, en “Mi equipo médico”.',
    ),
  },
  contactByHelper: {
    ...byEmail,
    title: words('[what] changed how we reach you', '[what] cambió cómo nos comunicamos con usted'),
    text: words(
      'Letters, emails, texts and calls from us may now come in another way or language, or not at all. If you don’t want this, change it back in the app, under “My account”, or call us.',
      'Nuestras cartas, correos electrónicos, mensajes y llamadas quizás ahora le lleguen de otra forma o en otro idioma, o ya no le lleguen. Si no lo quiere, vuelva a cambiarlo en la aplicación, en “Mi cuenta”, o llámenos.',
    ),
  },
  callDeclinedByHelper: {
    ...byEmail,
    title: words('[what] declined a call from us for you', '[what] rechazó una llamada nuestra por usted'),
    text: words(
      'If you would like it after all, call us. It is the yearly talk with a pharmacist about your medicines.',
      'Si la quiere, llámenos. Es la charla anual con un farmacéutico sobre sus medicinas.',
    ),
  },
  rewardsByHelper: {
    ...byEmail,
    title: words(
      '[what] moved your rewards to your gift card',
      '[what] pasó sus recompensas a su tarjeta de regalo',
    ),
    text: words(
      'In the app, “Rewards” shows how much. The first card comes by mail. If you don’t have yours, call us right away.',
      'En la aplicación, “Recompensas” muestra cuánto. La primera tarjeta llega por correo postal. Si no tiene la suya, llámenos enseguida.',
    ),
  },
};
