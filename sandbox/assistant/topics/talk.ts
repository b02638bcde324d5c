import { phones } from '../../../src/texts/phones';
import { holidayHours } from '../../messages/stories';
import { mayPay } from '../../payments/books';
import { type Words, words } from '../../words';
import { type Asking, offers, say } from '../speech';
import { type Topic, told } from '../topic';

const { crisis, emergency, memberServices, nurseLine } = phones;

const PAY = words('Pay my bill', 'Pagar mi factura');
const PAY_FOR_OTHERS = words('Pay for somebody else', 'Pagar por otra persona');

/** Those who may only view the plan can still pay for its owner as guests. */
const firstSteps = (asking: Asking) => [
  words('Show my ID card', 'Mostrar mi tarjeta'),
  words('What is left of my deductible?', '¿Cuánto falta de mi deducible?'),
  words('My claims', 'Mis reclamaciones'),
  mayPay(asking) ? PAY : PAY_FOR_OTHERS,
];

export const greet = (asking: Asking) => {
  const { member, language } = asking;
  return [
    {
      type: 'text' as const,
      val: {
        text: words(
          `<welcome>Hello *${member.firstName}*, what can I do for you?</welcome><br/>Ask in your own words.`,
          `<welcome>Hola *${member.firstName}*, ¿en qué puedo ayudarle?</welcome><br/>Pregunte con sus propias palabras.`,
        )[language],
        quickReplies: offers(language, ...firstSteps(asking)),
      },
    },
  ];
};

/** For unclear messages: first whom to call in danger, then suggestions that are similar to the text. */
export const notSure = (asking: Asking, near: readonly Words[]) => [
  say(
    words(
      `I’m not sure what you mean. Is somebody in danger? Call *${emergency.number}*. Thoughts of harming yourself? Call *${crisis.number}*. A nurse answers ${nurseLine.hours.en}: *${nurseLine.number}*.\nIs it about your plan? Choose one of these, or ask one of us: *${memberServices.number}*, ${memberServices.hours.en}`,
      `Quizá no le entendí bien. ¿Alguien está en peligro? Llame al *${emergency.number}*. ¿Piensa en hacerse daño? Llame al *${crisis.number}*. Una enfermera contesta ${nurseLine.hours.es}: *${nurseLine.number}*.\n¿Es sobre su plan? Elija una de estas opciones, o pregunte a uno de nosotros: *${memberServices.number}*, ${memberServices.hours.es}`,
    )[asking.language],
    {
      quickReplies: offers(
        asking.language,
        ...(near.length > 1
          ? near
          : [
              ...near,
              ...firstSteps(asking)
                .filter(({ en }) => en !== near[0]?.en)
                .slice(-2),
            ]),
      ),
    },
  ),
];

export const stillThere = ({ language }: Asking) => [
  say(words('Are you still there?', '¿Sigue ahí?')[language], {
    quickReplies: [
      { title: words('Yes', 'Sí')[language], value: 'yes', isIdealTimeOut: true },
      { title: words('No', 'No')[language], value: 'no', isIdealTimeOut: true },
    ],
  }),
];

export const askFeedback = ({ language }: Asking) => [
  say(words('Did I help you today?', '¿Le ayudé hoy?')[language], {
    quickReplies: [
      { title: '👍', value: words('Yes, this helped', 'Sí, me ayudó')[language], isFeedBack: true },
      { title: '👎', value: words('No, this didn’t help', 'No, no me ayudó')[language], isFeedBack: true },
    ],
  }),
];

/** Marks the end of a conversation, after which the app asks how it went. */
const END = '_triggerFCR';

export const talk: readonly Topic[] = [
  { asked: 'hello, hi, hey, good morning, hola, buenos dias, buenas tardes', answer: greet },
  {
    asked: `
      how do i use this app, como funciona esta aplicacion, what can you do, help, help me, menu, options, are
      you a robot, es usted una persona, que puede hacer, ayuda, ayudame, opciones, es un
      robot
    `,
    answer: asking => [
      say(
        words(
          'Ask me about your card, your plan, claims, doctors, payments and documents. I’ll show them to you right here.',
          'Pregúnteme por su tarjeta, su plan, reclamaciones, médicos, pagos y documentos. Se lo muestro aquí mismo.',
        )[asking.language],
        { quickReplies: offers(asking.language, ...firstSteps(asking)) },
      ),
    ],
  },
  {
    isOffice: true,
    asked: `
      real person, persona real, chat with a person, live chat, i dont understand anything, no entiendo nada,
      get me a person, you are not helping, this is not helping, paseme con alguien, esto no me sirve, talk to
      a person, talk to a real person, speak to somebody, human, agent, representative, customer service,
      operator, call you, phone number, telephone, opening hours, are you open, what time do you open, what
      time do you close, a que hora abren, a que hora cierran, what number do i call, who do i call, a quien
      llamo, open on sunday, abren el domingo, hablar con una persona, hablar con alguien, agente,
      representante, servicio al cliente, operadora, llamar, llamarles, telefono
    `,
    answer: told(
      `One of us is there ${memberServices.hours.en} Call *${memberServices.number}*, and have your member ID ready.`,
      `Contestamos ${memberServices.hours.es} Llame al *${memberServices.number}* y tenga a mano su número de miembro.`,
    ),
  },
  {
    asked:
      'open on christmas, open on new year, holidays, abren en navidad, abren en ano nuevo, dias festivos',
    answer: told(holidayHours.en, holidayHours.es),
  },
  {
    asked: 'yes, i am still here, si, sigo aqui, ok, okay, good',
    answer: told('Good. Go on when you like.', 'Muy bien. Siga cuando quiera.'),
  },
  {
    asked: 'no, no thanks, cancel, never mind, nothing, no gracias, cancelar, olvidelo, nada',
    answer: told('All right. What else can I do for you?', 'De acuerdo. ¿En qué más puedo ayudarle?'),
  },
  {
    asked: 'thanks, thank you, bye, goodbye, done, gracias, adios, listo',
    answer: ({ language }) => [
      say(words('You’re welcome. Take care!', 'De nada. ¡Cuídese!')[language]),
      say(`chat_1${END}`),
    ],
  },
  {
    asked: 'yes this helped, no this didnt help, si me ayudo, no me ayudo',
    answer: ({ language }) => [
      say(words('Thank you for telling me.', 'Gracias por decírmelo.')[language]),
      say(`chat_1${END}`),
    ],
  },
];
