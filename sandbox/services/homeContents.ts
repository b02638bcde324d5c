/*
 * Supplies the cards, banners and films of the home page and of several other pages. Small
 * functions build each piece in the member's language, and the operations decide by the flags of
 * the open plan, its cover and the member's rights who gets which. Someone without a matching plan
 * mostly gets empty lists, not errors. The only thing remembered here is whether the card about
 * counseling was answered, which keeps it from coming back.
 */
import { aboutMemberOperations } from '../../src/services/member/aboutMember';
import { carePlanOperations } from '../../src/services/member/carePlan';
import { type ContentItem, contentOperations } from '../../src/services/member/content';
import {
  type Alert,
  dashboardOperations,
  type HomeContents,
  type OtcCard,
} from '../../src/services/member/dashboard';
import { eventOperations } from '../../src/services/member/events';
import type { Language } from '../../src/services/member/session';
import { phones } from '../../src/texts/phones';
import { type Asking, answer } from '../answering';
import { shortName } from '../members/brandOf';
import { hasCover, hasEnded } from '../members/cover';
import { day } from '../members/days';
import { allowance } from '../members/healthProducts';
import { is65, isNearMedicare } from '../members/nearMedicare';
import { languageOf, mayChange, openDelegation, openPlan } from '../members/openPlan';
import { isNextYearOffered } from '../members/renewal';
import { holidayHours, holidays, storiesOf } from '../messages/stories';
import { coverageFilms, supportFilm } from '../videos';

/**
 * Without an open plan there are no flags, so each check of one fails and its card stays away.
 */
const flagsOf = (asking: Asking) => openPlan(asking)?.flags ?? {};
/**
 * A function and not a constant, so that it stays right when the year changes while the program
 * runs. A day in 2031 gives 2032.
 */
const nextYear = () => Number(day().slice(0, 4)) + 1;

/** Individual plans end with the year, so their members are asked to renew them. */
const isRenewedNow = (asking: Asking) =>
  flagsOf(asking).isACA === true && !hasEnded(asking) && isNextYearOffered() && mayChange(asking);

const nurse = phones.nurseLine.number;

const helpline: Readonly<Record<Language, HomeContents['sticky']>> = {
  en: [
    {
      body: {
        bannerTitle: 'Not sure where to go for care?',
        bannerDesc: `A nurse can tell you, day and night: ${nurse}. It costs you nothing.`,
        link: 'https://example.com/nurse-line',
        linkText: 'See how it works',
      },
    },
  ],
  es: [
    {
      body: {
        bannerTitle: '¿No sabe adónde ir para atenderse?',
        bannerDesc: `Un equipo de enfermería le orienta de día y de noche: ${nurse}. No le cuesta nada.`,
        link: 'https://example.com/nurse-line',
        linkText: 'Vea cómo funciona',
      },
    },
  ],
};

/**
 * A name means that the plan belongs to somebody else, whose account is open through a delegation.
 * Without one, the text speaks to the reader. The description contains markup, so it must be shown
 * as HTML.
 */
const renewal = (language: Language, name?: string): HomeContents['preBill'] =>
  language === 'es'
    ? {
        title: `${name ? `El plan de ${name}` : 'Su plan'} para ${nextYear()} está listo`,
        description: 'Si quiere conservarlo, <b>no tiene que hacer nada</b>. Vea qué cambia.',
        viewPlan: `Ver ${name ? 'el' : 'mi'} plan de ${nextYear()}`,
      }
    : {
        title: `${name ? `${name}’s` : 'Your'} ${nextYear()} plan is ready`,
        description: 'To keep it, <b>you don’t have to do anything</b>. See what changes.',
        viewPlan: `See ${name ? 'the' : 'my'} ${nextYear()} plan`,
      };

/** Members who have this news in their letter box don't get it here too. */
function phoneHours(asking: Asking): Alert[] {
  const { contractNumber = '' } = openPlan(asking)?.contract ?? {};
  // The flag is checked first, so without an open plan this ends before the empty contract number
  // is looked up.
  if (!flagsOf(asking).medicare || storiesOf(contractNumber).includes(holidays)) return [];
  const language = languageOf(asking);
  // The date is always three days back, so the alert looks recent whenever it is read.
  return [
    {
      id: 'phone-hours',
      lastModified: day({ days: -3 }),
      title: holidays.subject[language],
      message: holidayHours[language],
    },
  ];
}

/**
 * Wraps a title in the nested form that the app expects of content: a child with the class
 * "header" that holds the text. The name tells which film is meant.
 */
const film = (name: string, header: string): ContentItem => ({
  visible: true,
  name,
  body: { child: [{ attr: { class: 'header' }, child: [{ text: header }] }] },
});

const welcomeFilm = (language: Language) =>
  film('onboardingVideo', language === 'es' ? 'Su plan en dos minutos' : 'Your plan in two minutes');

const claimsFilm = (language: Language) =>
  film('claims', language === 'es' ? 'Qué pasa con una reclamación' : 'What happens to a claim');

/**
 * Only the first card has a button, because ordering changes something; the second just informs.
 * `postMedicareOTC` relies on this to tell them apart. Keep both languages alike in IDs, images
 * and buttons.
 */
const otcCards = (name?: string): Readonly<Record<Language, readonly OtcCard[]>> => ({
  en: [
    {
      id: 'otc-1',
      title: 'Order from home',
      description: allowance(name).en,
      image: 'woman-shopping-online-otc-benefits',
      button: { label: 'Open the catalog', link: 'https://example.com/otc-catalog', type: 'externalLink' },
    },
    {
      id: 'otc-2-retail',
      title: 'Shop in a store',
      description: `Pay with ${name ? `${name}’s` : 'your'} <b>${shortName} Dollars card</b> at the counter.`,
      image: 'man-at-pharmacy-talking-to-pharmacist-otc-benefits',
      points: [
        { icon: 'icon-search', text: 'Look for products marked as covered' },
        { icon: 'icon-clock', text: 'What you don’t use expires at the end of the quarter' },
      ],
    },
  ],
  es: [
    {
      id: 'otc-1',
      title: 'Pida desde su casa',
      description: allowance(name).es,
      image: 'woman-shopping-online-otc-benefits',
      button: { label: 'Abrir el catálogo', link: 'https://example.com/otc-catalog', type: 'externalLink' },
    },
    {
      id: 'otc-2-retail',
      title: 'Compre en una tienda',
      description: `Pague en la caja con ${name ? `la <b>tarjeta ${shortName} Dollars</b> de ${name}` : `su <b>tarjeta ${shortName} Dollars</b>`}.`,
      image: 'man-at-pharmacy-talking-to-pharmacist-otc-benefits',
      points: [
        { icon: 'icon-search', text: 'Busque los productos marcados como cubiertos' },
        { icon: 'icon-clock', text: 'Lo que no use vence al final del trimestre' },
      ],
    },
  ],
});

answer(dashboardOperations, {
  // A missing banner is undefined while missing cards are empty lists. The first name comes from
  // the delegation, so members in their own account are addressed directly.
  getDashboardContent: call => {
    const language = languageOf(call);
    return {
      data: {
        alerts: phoneHours(call),
        sundaySky: flagsOf(call).isGroup ? [welcomeFilm(language)] : [],
        // Dental plans don't have a nurse line.
        sticky: hasCover(call) ? helpline[language] : [],
        preBill: isRenewedNow(call) ? renewal(language, openDelegation(call)?.person.firstName) : undefined,
      },
    };
  },
  // Uses the same condition as the banner on the home page, so a link to the next plan exists
  // exactly when the banner announces one. Otherwise the data is an empty object.
  getPlanRenewals: call => ({
    data: isRenewedNow(call)
      ? {
          cws_url: 'https://example.com/my-next-plan',
          exchangeIndicator: flagsOf(call).isOnExchange ? 'Y' : 'N',
        }
      : {},
  }),
  // Those who may only view lose the cards with a button and keep the one about shopping in a
  // store. Plans without the flag get no cards.
  postMedicareOTC: call => ({
    data: flagsOf(call).isDsnp
      ? otcCards(openDelegation(call)?.person.firstName)[languageOf(call)].filter(
          ({ button }) => !button || mayChange(call),
        )
      : [],
  }),
});

const PLANNING: Readonly<Record<Language, Readonly<Record<'before65' | 'at65' | 'text' | 'link', string>>>> =
  {
    en: {
      before65: 'Turning 65 soon?',
      at65: 'Now that you are 65',
      text: 'See what Medicare means for you, step by step.',
      link: 'Get ready for Medicare',
    },
    es: {
      before65: '¿Pronto cumple 65?',
      at65: 'Ahora que tiene 65 años',
      text: 'Vea paso a paso qué significa Medicare para usted.',
      link: 'Prepárese para Medicare',
    },
  };

/** The video about medicines on the page of benefits. */
const benefitsFilm = (language: Language) =>
  film('coverage3', language === 'es' ? 'Ahorre en sus medicinas' : 'Save on your medicines');

/** Invites members who are near their 65th birthday to plan ahead. All others get nothing. */
export function planningCards(asking: Asking): ContentItem[] {
  // Callers need no check of their own: for everybody else the list is empty.
  if (!isNearMedicare(asking)) return [];
  const { before65, at65, text, link } = PLANNING[languageOf(asking)];
  // Gives each text a role by its class. The link replaces the whole `attr` afterwards to add its
  // address, so it has to repeat the class there.
  const piece = (role: string, words: string) => ({ attr: { class: role }, child: [{ text: words }] });
  return [
    {
      visible: true,
      name: 'ageInHub',
      body: {
        child: [
          piece('header', is65(asking) ? at65 : before65),
          piece('text', text),
          { ...piece('link', link), attr: { class: 'link', href: 'ageInHub' } },
        ],
      },
    },
  ];
}

// Four operations in three groups of services give these same cards, so a change to
// `planningCards` shows in all of them.
answer(aboutMemberOperations, { getAccountAgeInContent: call => ({ data: planningCards(call) }) });

answer(contentOperations, {
  // The tour is always in the list and only its visibility depends on the plan, while the films
  // for coverage are added for everyone.
  getSupportPznContent: call => ({
    data: [
      { id: '1Onboarding-tour', name: 'planTour', visible: flagsOf(call).isGroup === true },
      ...coverageFilms(languageOf(call)),
    ],
  }),
  getAgeInContent: call => {
    // The ending of the path decides which content is meant. A missing path becomes an empty one,
    // matches neither film and leads to the planning cards.
    const { contentPath = '' } = call.request;
    if (contentPath.endsWith('coverage-breakdown/sundaysky'))
      return { data: [benefitsFilm(languageOf(call))] };
    if (contentPath.endsWith('support/sundaysky')) return { data: [supportFilm(languageOf(call))] };
    return { data: planningCards(call) };
  },
  getSupportAgeInContent: call => ({ data: planningCards(call) }),
  // Unlike its neighbors, this one answers with the bare list, without `data` around it.
  getClaimsSskyContent: call => [claimsFilm(languageOf(call))],
});

/**
 * Starts as not answered. Both operations below get at the answer through this one key, so it must
 * stay the same for reading and writing.
 */
const wasAnswered = ({ memory }: Asking) => memory.get('behavioralHealth', () => ({ answered: false }));

answer(carePlanOperations, {
  // Shown only to members of group plans that haven't ended, until they respond. The card carries
  // both languages, so the language of the account isn't needed here.
  getCarePlanBehavioralHealth: call => ({
    data: {
      personalizedContent:
        flagsOf(call).isGroup && !hasEnded(call) && !wasAnswered(call).answered
          ? [
              {
                careContentId: 8,
                title_english: 'Hard days happen',
                title_spanish: 'Hay días difíciles',
                text_english: 'Talk to a counselor by video this week. Your plan pays.',
                text_spanish: 'Hable por video con un consejero esta semana. Su plan lo paga.',
                cta_english: 'Find a time',
                cta_spanish: 'Elegir una hora',
                responseURL: 'https://example.com/counseling',
              },
            ]
          : [],
    },
  }),
  postCarePlanBehavioralHealth: call => {
    // Changes the remembered object in place. Any response counts, whatever it says, because the
    // request isn't read.
    wasAnswered(call).answered = true;
    return { data: {} };
  },
});

// The app reports what members do, but nothing is recorded: each call just gets an empty answer.
answer(eventOperations, {
  getUpdateActivity: () => ({}),
  postEventTracking: () => ({}),
  postFindCareMEDC: () => ({}),
});
