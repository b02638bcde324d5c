import type { MemberFlag } from '@/services/member/configuration';
import { mayFollowLink } from './deepLinkRules';

type When = 'before' | 'open' | 'coming';

test.each<[string, MemberFlag[], When, boolean]>([
  ['CLAIMSVIDEO', ['medicare'], 'open', true],
  ['CLAIMSVIDEO', ['isEgwp'], 'open', true],
  ['CLAIMSVIDEO', ['medicare', 'isMedSupp'], 'open', false],
  ['CLAIMSVIDEO', [], 'coming', true],
  ['CASEMANAGEMENT', ['medicare'], 'open', true],
  ['CASEMANAGEMENT', [], 'open', false],
  ['ONBOARDINGVIDEO', ['medicare'], 'open', true],
  ['ONBOARDINGVIDEO', ['medicare'], 'before', false],
  ['ONBOARDINGVIDEO', ['medicare', 'isEgwp'], 'before', true],
  ['FINDCAREVIRTUALHEALTH', ['medicare'], 'before', true],
  ['MATERNITYVIDEO', [], 'open', true],
  ['MATERNITYVIDEO', [], 'coming', false],
  ['MATERNITYVIDEO', ['isPreACA'], 'open', false],
  ['SITEOFSERVICEVIDEO', [], 'coming', false],
  ['ONBOARDING', ['medicare'], 'before', true],
  ['CLAIMS', ['medicare'], 'open', false],
  ['CLAIMS', ['isDentalOnly'], 'open', false],
  ['CLAIMS', [], 'open', true],
])('%s, member with %j, home "%s": %s', (reason, flags, when, expected) => {
  const visitor = {
    flags: Object.fromEntries(flags.map(flag => [flag, true])),
    isPreEffective: when === 'coming',
    isHomeOpen: when !== 'before',
  };
  expect(mayFollowLink(reason, visitor)).toBe(expected);
});
