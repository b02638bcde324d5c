import { words } from '../../care/table';
import { periodsOf } from '../../documents/healthStatements';
import { say, show } from '../speech';
import { leadsTo, type Topic } from '../topic';

/** Papers, settings, and everything around the account. */
export const account: readonly Topic[] = [
  {
    about: 'health statement monthly statement resumen estado de salud mensual statements estados',
    answer: asking => {
      const periods = periodsOf(asking, 'monthly').map(period => period.split('-').map(Number));
      const years = [...new Set(periods.map(([year = 0]) => year))];
      if (!years.length)
        return [
          say(words('You have no statements yet.', 'Todavía no tiene resúmenes de salud.')[asking.language]),
        ];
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
    about: 'tax form 1095 taxes impuestos formulario',
    answer: leadsTo(
      'taxStatements',
      ['The form for your taxes is under 001, from the end of January.', 'Tax statements'],
      ['El formulario para sus impuestos está en 001, desde fines de enero.', 'Documentos de impuestos'],
    ),
  },
  {
    about: 'documents forms papers documentos formularios papeles contract contrato',
    answer: leadsTo(
      'documentsAndForms',
      ['Everything in writing is under 001.', 'Documents and forms'],
      ['Todo por escrito está en 001.', 'Documentos y formularios'],
    ),
  },
  {
    about: 'address phone email moved change contact direccion telefono correo mude mudanza contacto',
    answer: leadsTo(
      'contactInformation',
      ['You can change that yourself under 001.', 'Contact information'],
      ['Puede cambiarlo usted mismo en 001.', 'Datos de contacto'],
    ),
  },
  {
    about: 'language spanish english idioma espanol ingles',
    answer: leadsTo(
      'contactLanguage',
      ['Tell us under 001 in which language you want to hear from us.', 'Languages'],
      ['Díganos en 001 en qué idioma quiere que le escribamos.', 'Idiomas'],
    ),
  },
  {
    about: 'paperless letters mail text messages preferences papel cartas mensajes preferencias',
    answer: leadsTo(
      'communicationPreference',
      ['Whether we write on paper, by email or by text is up to you: 001.', 'Messages and calls'],
      [
        'Si le escribimos en papel, por correo electrónico o por mensaje lo decide usted: 001.',
        'Mensajes y llamadas',
      ],
    ),
  },
  {
    about: 'password login user id sign in contrasena clave usuario entrar',
    answer: leadsTo(
      '/wps/portal/password',
      ['You choose a new password on our website: 001.', 'Change my password'],
      ['Puede elegir otra contraseña en nuestro sitio web: 001.', 'Cambiar mi contraseña'],
    ),
  },
  {
    about: 'rewards points gift card recompensas puntos regalo',
    answer: leadsTo(
      'rewardsCenter',
      ['What you have earned, and what else counts: 001.', 'Rewards'],
      ['Lo que ha ganado, y qué más cuenta: 001.', 'Recompensas'],
    ),
  },
  {
    about: 'email me a copy summary send enviame copia resumen por correo',
    answer: ({ language }) => [
      show('emailAddress', undefined, {
        text: words(
          'Where should we send a summary of your plan?',
          '¿Adónde le enviamos un resumen de su plan?',
        )[language],
      }),
    ],
  },
];
