import type { MainShortcut } from '@/member/links/shortcuts';
import type { HomeTexts } from '@/texts/home';

const KEYS = {
  idCard: ['idCard'],
  linkIDCard: ['MyIdCard', 'digitalIdCard', 'idCardWebView'],
  linkBenefits: ['benefitsDigital', 'benefits', 'benefitsLinkOut', 'DentalBenefits'],
  linkClaims: ['myClaimsPayments', 'myClaims', 'claims', 'DentalClaims', 'U65ClaimsList'],
  linkRewards: [
    'onlife',
    'onlifeSSO',
    'pilotRewards',
    'rewards',
    'RewardsCenter',
    'RewardsPrograms',
    'RewardsHistory',
  ],
  linkAccount: ['myAccount', 'dentalMyAccount'],
} as const satisfies Partial<Record<keyof HomeTexts, readonly string[]>>;

/** Shortcuts whose title is the same for all plans, whatever key the back end uses. */
const springboardNavMapping = new Map<string | null, keyof typeof KEYS>(
  Object.entries(KEYS).flatMap(([text, keys]) => keys.map(key => [key, text as keyof typeof KEYS])),
);

export function shortcutTitle({ key, title }: MainShortcut, texts: HomeTexts) {
  const text = springboardNavMapping.get(key);
  return (text && texts[text]) || title;
}
