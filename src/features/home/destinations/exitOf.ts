import type { NavigationItem } from '@/services/member/configuration';
import type { Language } from '@/services/member/session';
import type { Partner } from './Disclaimer';

interface Facts {
  language: Language;
  isPellar: boolean;
  /** The names of the rewards partners as they appear in links. */
  partners: readonly string[];
}

/** The way in which a destination is opened. */
type Exit =
  /** The call-to-action router opens it. */
  | { by: 'router'; key: string; type?: string; screen?: string }
  | { by: 'webPage'; address: string }
  | { by: 'partnerDisclaimer'; link: string; partner: string }
  | { by: 'disclaimer'; link: string; partner: Partner };

const DISCLAIMERS: Readonly<Record<Exclude<Partner, 'generic'>, readonly string[]>> = {
  prime: ['prescriptionCosts', 'medicalCosts', 'myPrescriptions', 'pharmacyBenefits'],
  ardevo: ['rewards', 'discountPrograms', 'library', 'vaska365', 'silverSneakers'],
};

function partnerOf(key: string): Partner {
  if (DISCLAIMERS.prime.includes(key)) return 'prime';
  return DISCLAIMERS.ardevo.includes(key) ? 'ardevo' : 'generic';
}

const linkIn = ({ link = '' }: NavigationItem, language: Language) =>
  typeof link === 'string' ? link : (link[language] ?? '');

/** How an entry of the list is opened, according to the first rule that matches. */
export function exitOf(entry: NavigationItem, { language, isPellar, partners }: Facts): Exit {
  const { key, type, disclaimer } = entry;
  const link = linkIn(entry, language);
  const target = type === 'link' ? key : link;

  if (key === 'vaskaDollarsCard') return { by: 'router', key: target, type: 'externalLink' };
  if (key === 'careManagement' && link.includes('#/careManagement')) return { by: 'webPage', address: link };
  const partner = partners.find(name => link.toLowerCase().includes(name.toLowerCase()));
  if (partner && !isPellar && typeof entry.link === 'string')
    return { by: 'partnerDisclaimer', link, partner };
  if (disclaimer) return { by: 'disclaimer', link, partner: partnerOf(key) };
  return { by: 'router', key: target, type, screen: link || undefined };
}
