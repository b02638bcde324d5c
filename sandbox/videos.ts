import type { ContentItem } from '../src/services/member/content';
import type { Language } from '../src/services/member/session';

/** The video on the support page. */
export const supportFilm = (language: Language): ContentItem => ({
  visible: true,
  name: 'onboardingVideo',
  body: {
    child: [
      {
        attr: { class: 'header' },
        child: [{ text: language === 'es' ? 'Su plan en dos minutos' : 'Your plan in two minutes' }],
      },
      {
        attr: { class: 'link1' },
        child: [{ child: [{ text: language === 'es' ? 'Ver el video' : 'Watch the video' }] }],
      },
    ],
  },
});

/** The two videos about costs link to each other by these names. */
export const coverageFilms = (language: Language): ContentItem[] => [
  { id: '2ACostSavings', name: language === 'es' ? 'Video de mis costos' : 'My Costs Video', visible: true },
  {
    id: '2BBenefitsCosts',
    name: language === 'es' ? 'Video de mis beneficios' : 'My Benefits Video',
    visible: true,
  },
];

/** None of the demo members is pregnant, so a link to that video offers another one. */
export const isMadeFor = (videoId: string) => !videoId.startsWith('5Maternity');
