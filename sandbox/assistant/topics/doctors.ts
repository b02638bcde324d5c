import { phones } from '../../../src/texts/phones';
import { mayChange, networkFor } from '../../care/asking';
import { type CareProvider, isAway } from '../../care/provider';
import { providerOf, providers } from '../../care/providers';
import { registered } from '../../care/records';
import { words } from '../../care/table';
import { careTeamFor, isCurrent } from '../../care/team/careTeams';
import { changePhysician, isForPrimaryCare } from '../../care/team/physicians';
import { slashed } from '../../payments/books';
import { physicianOf, physicianPdf } from '../chatPhysician';
import { type Asking, offers, say, show } from '../speech';
import { leadsTo, type Topic, told } from '../topic';

const { nurseLine, counselors, crisis } = phones;

const MOST = 12;

/** Who could be the member's own doctor; whoever is or will be comes first. */
function candidates(asking: Asking): CareProvider[] {
  const { team } = careTeamFor(asking);
  const own = team.physicians.flatMap(({ key }) => providerOf(key) ?? []);
  const network = networkFor(asking);
  const others = providers.filter(
    provider =>
      provider.person &&
      provider.ages !== 'children' &&
      !isAway(provider) &&
      isForPrimaryCare(provider, network),
  );
  return [...new Set([...own, ...others])].slice(0, MOST);
}

const another = words('I want another doctor', 'Quiero otro médico');

/** Doctors, and who of them is the member's own. */
export const doctors: readonly Topic[] = [
  {
    about:
      'change choose new another different doctor primary care physician pcp cambiar elegir otro medico cabecera doctor',
    answer: asking => [
      show(
        'changePCP',
        { data: candidates(asking).map(provider => physicianOf(asking, provider)) },
        {
          text: words(
            'Who should be your primary care doctor?',
            '¿Quién quiere que sea su médico de cabecera?',
          )[asking.language],
        },
      ),
    ],
  },
  {
    about: 'who is my doctor primary care physician pcp quien es mi medico cabecera doctor',
    answer: asking => {
      const { language } = asking;
      const own = careTeamFor(asking).team.physicians.find(isCurrent);
      const provider = providerOf(own?.key);
      const quickReplies = offers(language, another);
      if (!provider)
        return [
          say(
            words('You have no primary care doctor yet.', 'Todavía no tiene médico de cabecera.')[language],
            { quickReplies },
          ),
        ];
      const record = physicianOf(asking, provider);
      const text = words(
        'You can choose another doctor *at any time*.',
        'Puede elegir otro médico *cuando quiera*.',
      );
      const card = { ...record, cardPdf: physicianPdf(record) };
      return [show('pcpCard', card, { text: text[language], quickReplies })];
    },
  },
  {
    about: 'find doctor specialist near me hospital buscar encontrar especialista cerca',
    answer: leadsTo(
      'findCare',
      ['Who is near you, what they cost and what others say about them: 001.', 'Find care'],
      ['Quién está cerca de usted, cuánto cuesta y qué dicen los demás: 001.', 'Buscar atención'],
    ),
  },
  {
    about: 'nurse sick advice symptom enfermera enfermeria enfermo consejo sintoma fiebre fever',
    answer: told(
      `A nurse can tell you what to do, ${nurseLine.hours.en}. Call *${nurseLine.number}*.`,
      `Una enfermera le dice qué hacer, ${nurseLine.hours.es}. Llame al *${nurseLine.number}*.`,
    ),
  },
  {
    about:
      'mental health depression depressed anxiety sad counselor therapy therapist salud mental depresion ansiedad triste terapia',
    answer: leadsTo(
      'findCare',
      [
        `Talk to a counselor, ${counselors.hours.en}, free with your plan: *${counselors.number}*. If you think of harming yourself, call *${crisis.number}*.\nWho is near you, to go there or by video, is under 001.`,
        'Find care',
      ],
      [
        `Hable con un consejero, ${counselors.hours.es}, gratis con su plan: *${counselors.number}*. Si piensa en hacerse daño, llame al *${crisis.number}*.\nQuién está cerca de usted, en persona o por video, está en 001.`,
        'Buscar atención',
      ],
    ),
  },
  {
    about: 'medicine prescription pharmacy drugs medicinas receta farmacia',
    answer: leadsTo(
      'pharmacyResources',
      ['What your medicines cost and where to get them: 001.', 'Your medicines and your plan'],
      ['Cuánto cuestan sus medicinas y dónde conseguirlas: 001.', 'Sus medicinas y su plan'],
    ),
  },
];

/** The member has chosen one of the candidates. */
export function makeMyPCP(asking: Asking) {
  mayChange(asking);
  const { language } = asking;
  const { ostrelcvProviderId, requestEffectiveDate = '' } = (asking.custom ?? {}) as Record<string, string>;
  const provider = providers.find(({ key }) => registered('C', key) === ostrelcvProviderId);
  const { team } = careTeamFor(asking);
  const refusal = changePhysician(team, {
    provider,
    start: requestEffectiveDate,
    network: networkFor(asking),
  });
  if (refusal)
    return [
      say(
        words(
          'I couldn’t change that: this doctor takes no new patients now, or is yours already. Please choose another.',
          'No pude cambiarlo: este médico no acepta pacientes ahora, o ya es el suyo. Elija otro.',
        )[language],
        { quickReplies: offers(language, another) },
      ),
    ];
  const from = slashed(team.physicians.at(-1)?.from ?? '');
  return [
    say(
      words(
        `Done. *${provider?.name}* is your primary care doctor from ${from} on. The name on your ID card changes by itself.`,
        `Listo. *${provider?.name}* será su médico de cabecera desde el ${from}. El nombre en su tarjeta cambia solo.`,
      )[language],
    ),
  ];
}
