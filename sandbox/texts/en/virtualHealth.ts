import { phones } from '../../../src/texts/phones';
import type { VirtualHealthTexts } from '../../../src/texts/virtualHealth';

export const virtualHealth: VirtualHealthTexts = {
  virtualVisitsTitle: 'Get started with virtual care',
  virtualVisitsHeroText: 'See a doctor from where you are, often within the hour.',
  virtualVisitsBanner: 'Your options for virtual care will be available when your plan starts on',
  virtualVisitsBannnerHeader: 'Good to know',
  virtualVisitsBanner01: 'Virtual care is for problems that a doctor can treat by video.',
  virtualVisitsBanner02: 'Each card says what you pay.',
  virtualVisitsTeladocTitle: 'A doctor, day and night',
  virtualVisitsTeladocText:
    'For colds, rashes and other minor problems, day and night. It costs you nothing.',
  virtualVisitsTeladocCTA: 'Go to Teladoc',
  virtualVisitsTeladocCTALink: 'https://example.com/teladoc',
  virtualVisitsZerozuzTitle: 'Your care center by chat',
  virtualVisitsZerozuzText: 'Ask the team that knows you. They answer by chat or by video.',
  virtualVisitsZerozuzCTA: 'Go to Zerozuz',
  virtualVisitsZerozuzCTALink: 'https://example.com/zerozuz',
  virtualVisitsEmployerPreferredProviderTitle: 'Your employer’s own doctors',
  virtualVisitsEmployerPreferredProviderText: 'They cost you less than others.',
  virtualVisitsEmployerPreferredProviderCTA: 'See them',
  virtualVisitsEmployerPreferredProviderCTALink: 'https://example.com/employer-care',
  virtualVisitsOrsendaGeneralTitle: 'Orsenda General',
  virtualVisitsOrsendaGeneralText: 'Doctors of the hospital see you by video from 8 a.m. to 8 p.m.',
  virtualVisitsOrsendaGeneralCTA: 'Go to Orsenda General',
  virtualVisitsOrsendaGeneralCTALink: 'https://example.com/orsenda',
  virtualVisitsAmwellTitle: 'Specialists by video',
  virtualVisitsAmwellText:
    'Dermatology, nutrition and more, by appointment. You pay as for a primary care visit.',
  virtualVisitsAmwellCTA: 'See the specialists',
  virtualVisitsAmwellCTALink: 'https://example.com/virtual-care',
  virtualVisitsMentalHealthTitle: 'Somebody to talk to',
  virtualVisitsMentalHealthText:
    'Therapists and psychiatrists who see you by video. You pay as for a primary care visit.',
  virtualVisitsMentalHealthCTA: 'See my options',
  virtualVisitsNurseTitle: 'Nurse line',
  virtualVisitsNurseText: 'Not sure what you need? A nurse answers day and night, at no cost.',
  virtualVisitsNursePhone: phones.nurseLine.number,
  noVirtualVisits: 'Your plan has no virtual care',
  noVirtualVisitsText: 'Call your doctor’s office. Many of them see patients by video, too.',
};
