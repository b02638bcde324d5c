/*
 * Holds the Spanish wording for the ways to get care at a distance, one group of keys for each
 * option, plus a banner and the text for plans without virtual care. The parts of an option share
 * a prefix and differ in their ending: Title, Text, CTA for the button and CTALink for its
 * address. The nurse line has a phone number in place of a button, taken from the same phones
 * entry that the video texts use.
 */
import { phones } from '../../../src/texts/phones';
import type { VirtualHealthTexts } from '../../../src/texts/virtualHealth';

/**
 * virtualVisitsBanner stops after "el" because a date has to follow it, so don't close the
 * sentence with a full stop. The CTALink addresses are written here and not in the shared links
 * because they lead to Spanish pages. The mental health option has a button text but no address of
 * its own in this object, so its target has to come from elsewhere. Costs and opening hours are
 * part of the prose and have to be edited here when they change.
 */
export const virtualHealth: VirtualHealthTexts = {
  virtualVisitsTitle: 'Empiece con la atención virtual',
  virtualVisitsHeroText: 'Vea a un médico desde donde esté, muchas veces en menos de una hora.',
  virtualVisitsBanner: 'Podrá usar la atención virtual cuando empiece su plan, el',
  virtualVisitsBannnerHeader: 'Conviene saber',
  virtualVisitsBanner01: 'La atención virtual es para problemas que un médico puede tratar por video.',
  virtualVisitsBanner02: 'Cada tarjeta dice cuánto paga.',
  virtualVisitsTeladocTitle: 'Un médico, de día y de noche',
  virtualVisitsTeladocText:
    'Para resfriados, erupciones y otros problemas leves, de día y de noche. No le cuesta nada.',
  virtualVisitsTeladocCTA: 'Ir a Teladoc',
  virtualVisitsTeladocCTALink: 'https://example.com/es/teladoc',
  virtualVisitsZerozuzTitle: 'Su centro de atención por chat',
  virtualVisitsZerozuzText: 'Pregunte al equipo que le conoce. Contestan por chat o por video.',
  virtualVisitsZerozuzCTA: 'Ir a Zerozuz',
  virtualVisitsZerozuzCTALink: 'https://example.com/es/zerozuz',
  virtualVisitsEmployerPreferredProviderTitle: 'Los médicos de su empresa',
  virtualVisitsEmployerPreferredProviderText: 'Le cuestan menos que otros.',
  virtualVisitsEmployerPreferredProviderCTA: 'Verlos',
  virtualVisitsEmployerPreferredProviderCTALink: 'https://example.com/es/clinicas-de-su-empresa',
  virtualVisitsOrsendaGeneralTitle: 'Orsenda General',
  virtualVisitsOrsendaGeneralText: 'Los médicos del hospital le atienden por video de 8 a. m. a 8 p. m.',
  virtualVisitsOrsendaGeneralCTA: 'Ir a Orsenda General',
  virtualVisitsOrsendaGeneralCTALink: 'https://example.com/es/orsenda',
  virtualVisitsAmwellTitle: 'Especialistas por video',
  virtualVisitsAmwellText:
    'Dermatología, nutrición y más, con cita. Paga lo mismo que con su médico de cabecera.',
  virtualVisitsAmwellCTA: 'Ver los especialistas',
  virtualVisitsAmwellCTALink: 'https://example.com/es/visitas-por-video',
  virtualVisitsMentalHealthTitle: 'Alguien con quien hablar',
  virtualVisitsMentalHealthText:
    'Terapeutas y psiquiatras que atienden por video. Paga lo mismo que con su médico de cabecera.',
  virtualVisitsMentalHealthCTA: 'Ver mis opciones',
  virtualVisitsNurseTitle: 'Línea de enfermería',
  virtualVisitsNurseText: '¿No sabe qué necesita? Una enfermera contesta de día y de noche, sin costo.',
  virtualVisitsNursePhone: phones.nurseLine.number,
  noVirtualVisits: 'Su plan no tiene atención virtual',
  noVirtualVisitsText: 'Llame a su médico. Muchos también atienden por video.',
};
