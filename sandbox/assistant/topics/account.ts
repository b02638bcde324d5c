/*
 * Holds the topics about documents, settings and signing in, and sends a summary of the plan by
 * email. Most topics only lead to a page; the statements offer the months that exist, and the
 * summary takes two messages. Asking for it raises a flag in the member's memory and shows a form
 * for the address, and the address that follows is handled by sendSummary, which lowers the flag
 * again. The phrases in "asked" are the examples that a question is compared with, so changing
 * them changes which questions end up here.
 */
import { countFor } from '../../account/rights';
import { periodsOf } from '../../documents/healthStatements';
import { openPlan } from '../../members/openPlan';
import { sendTo } from '../../post/post';
import { words } from '../../words';
import { type Asking, say, show } from '../speech';
import { leadsTo, type Topic } from '../topic';

/**
 * Shared by the topic about moving or a new number and by sendSummary, so both lead to the same
 * page with the same words.
 */
const changeContact = leadsTo(
  'contactInformation',
  ['You can change that yourself under 001.', 'Contact information'],
  ['Puede cambiarlo en 001.', 'Datos de contacto'],
);

/**
 * The flag is changed in place on the object that comes back, so the memory has to return the same
 * object for this key each time. Until somebody asks for a summary, it is false.
 */
const summary = ({ memory }: Asking) => memory.get('chat summary', () => ({ isWanted: false }));

/** For a text that is an email address: it is for the summary if we asked for one, or else a change of address. */
export function sendSummary(asking: Asking) {
  // The text becomes the recipient exactly as it was typed, so the caller must already know that
  // it is an email address.
  const { member, text, language } = asking;
  // Without a request for a summary nothing is counted or sent, and the member gets the link for
  // changing the address.
  if (!summary(asking).isWanted) return changeContact(asking);
  // One request is good for one email: a second address typed afterwards leads to the contact
  // page. Since the flag is lowered first, a failure in the calls below means that the member has
  // to ask again.
  summary(asking).isWanted = false;
  // Comes before sending, so if this throws, no email goes out. Addresses that are only a change
  // of contact don't get this far.
  countFor(asking, 'summaries');
  const { contract } = openPlan(asking) ?? {};
  // The message names the plan and points to the app for the rest, so no details of the coverage
  // are in the email itself.
  sendTo(member, {
    way: 'email',
    to: text,
    title: words('Your plan', 'Su plan')[language],
    text: words(
      `${contract?.planName}\nWhat it covers, and what you pay, is in the app under Benefits.`,
      `${contract?.planName}\nLo que cubre, y lo que usted paga, está en la aplicación, en Beneficios.`,
    )[language],
  });
  return [say(words(`It is on its way to ${text}.`, `Va en camino a ${text}.`)[language])];
}

/** Documents, settings, and everything else about the account. */
export const account: readonly Topic[] = [
  {
    asked: 'pay with my hsa card, hsa, hsa balance, health savings, fsa, ahorros para la salud',
    answer: leadsTo(
      'hsa',
      ['What you have put aside for your health is under 001.', 'Health savings'],
      ['Vea en 001 lo que ha ahorrado para su salud.', 'Ahorros para la salud'],
    ),
  },
  {
    asked: 'mailing address, your address, fax number, direccion postal, su direccion, numero de fax',
    answer: leadsTo(
      'SupportScreen',
      ['Where to write to us, and whom to call, is under 001.', 'Support'],
      ['En 001 verá a quién llamar y adónde escribirnos.', 'Ayuda'],
    ),
  },
  {
    asked: `
      health statement, monthly statement, explanation of benefits, eob, resumen de salud, explicacion de
      beneficios, estado de salud, estado mensual
    `,
    answer: asking => {
      // Splits each period into numbers: "2024-03" becomes [2024, 3], without the leading zero.
      const periods = periodsOf(asking, 'monthly').map(period => period.split('-').map(Number));
      // The set keeps each year once, in the order in which the periods first mention it.
      const years = [...new Set(periods.map(([year = 0]) => year))];
      // Answers in words here, because the form would otherwise have no year to choose from.
      if (!years.length)
        return [
          say(words('You have no statements yet.', 'Todavía no tiene resúmenes de salud.')[asking.language]),
        ];
      // Each year gets its own months, in the reverse of the order in which they came, while the
      // years keep theirs. For example, 2024-03, 2024-02 and 2023-12 become 2024 with [2, 3] and
      // 2023 with [12].
      return [
        show(
          'monthlyHealthStatements',
          {
            data: {
              timePeriodSelection: years.map(year => ({
                year,
                months: periods.flatMap(([of, month = 0]) => (of === year ? month : [])).reverse(),
              })),
            },
          },
          { text: words('Which month do you need?', '¿Qué mes necesita?')[asking.language] },
        ),
      ];
    },
  },
  {
    asked:
      'tax documents, papeles de taxes, tax form, tax, taxes, 1095, 1095 form, proof for my taxes, impuestos, formulario de impuestos',
    answer: leadsTo(
      'taxStatements',
      [
        'The forms for your taxes are under 001. Each year’s form arrives by the end of the following January.',
        'Tax statements',
      ],
      [
        'Los formularios para sus impuestos están en 001. El de cada año llega a fines del enero siguiente.',
        'Documentos de impuestos',
      ],
    ),
  },
  {
    asked: `
      letter for immigration, carta para migracion, letter that says i have a plan, carta que diga que tengo
      plan, documents and forms, documentos y formularios, documents, forms, papers, contract, my plan in
      writing, proof of coverage, proof of insurance, letter that i am insured, carta que diga que tengo seguro, comprobante de seguro, documentos, formularios, papeles,
      contrato, comprobante de cobertura
    `,
    answer: leadsTo(
      'documentsAndForms',
      ['Everything in writing is under 001.', 'Documents and forms'],
      ['Todo por escrito está en 001.', 'Documentos y formularios'],
    ),
  },
  {
    isChange: true,
    asked: `
      change my mailing address, moving next month, me voy a mudar, zip code, address is wrong, direccion esta mal, codigo postal,
      cambie de telefono, cambie de direccion, cambio de direccion, como cambio mi direccion, cambie de casa,
      change my address, new address, i moved, change my phone number, new phone number, change my email, new
      email, contact information, cambiar mi direccion, direccion nueva, me mude, cambiar mi telefono, cambiar
      mi correo electronico, datos de contacto
    `,
    answer: changeContact,
  },
  {
    asked:
      'letters in spanish, cartas en espanol, cartas en ingles, change language, in spanish, in english, cambiar el idioma, en espanol, en ingles',
    answer: leadsTo(
      'contactLanguage',
      ['Tell us under 001 in which language you want to hear from us.', 'Languages'],
      ['Díganos en 001 en qué idioma quiere que le escribamos.', 'Idiomas'],
    ),
  },
  {
    asked: `
      stop sending me texts, ya no me manden mensajes, stop calling me, do not call me, no me llamen, dejen de
      llamarme, paperless, no more paper bills, no quiero facturas en papel, no more letters, stop sending paper, turn off notifications, desactivar notificaciones, stop getting
      letters, stop the mail, stop text messages, stop emails, preferences, sin papel, no quiero cartas, no
      quiero mensajes de texto, preferencias
    `,
    answer: leadsTo(
      'communicationPreference',
      ['Whether we write on paper, by email or by text is up to you: 001.', 'Messages and calls'],
      [
        'Usted decide si le escribimos en papel, por correo electrónico o por mensaje: 001.',
        'Mensajes y llamadas',
      ],
    ),
  },
  {
    asked: `
      se me olvido la contrasena, cant log in, cant sign in, locked out of my account, new password, reset my
      password, no puedo entrar, no puedo entrar a la aplicacion, no puedo entrar a mi cuenta, no puedo iniciar
      sesion, contrasena nueva, forgot my password, change my password, login, user id, sign in, olvide mi
      contrasena, cambiar mi clave, usuario, iniciar sesion, password, contrasena
    `,
    answer: leadsTo(
      '/wps/portal/password',
      ['You choose a new password on our website: 001.', 'Change my password'],
      ['Puede elegir otra contraseña en nuestro sitio web: 001.', 'Cambiar mi contraseña'],
    ),
  },
  {
    asked: 'rewards, points, gift card, recompensas, puntos, tarjeta de regalo',
    answer: leadsTo(
      'rewardsCenter',
      ['What you have earned, and what else counts: 001.', 'Rewards'],
      ['Lo que ha ganado, y qué más cuenta: 001.', 'Recompensas'],
    ),
  },
  {
    asked: 'email me a summary, send me a summary, send me a copy, enviame un resumen, enviame una copia',
    answer: asking => {
      // This has to be set before the member's next message, because sendSummary takes an address
      // for a change of contact otherwise. Other questions in between don't lower the flag here,
      // so an address typed later still gets the summary.
      summary(asking).isWanted = true;
      const text = words(
        'Where should we send a summary of your plan?',
        '¿Adónde le enviamos un resumen de su plan?',
      );
      // The form needs no data of its own, only the question shown with it.
      return [show('emailAddress', undefined, { text: text[asking.language] })];
    },
  },
];
