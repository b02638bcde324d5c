/*
 * Builds the groups of helpful links that the plan's rules allow, looks up their texts and
 * addresses, and leaves drawing, logging and opening to `LinkGroups`.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { useTexts } from '@/member/texts';
import type { AgeInRule } from '@/services/member/ageIn';
import { textByKey } from '@/texts/textByKey';
import { LinkGroups } from './LinkGroups';
import { linksIn } from './sections';

const CODES = [
  ['FIND_A_PROVIDER', 'VASKA365', 'SILVERSNEAKERS', 'FIND_A_CALVERA_VASKA_CENTER'],
  ['COMPARE_MEDICAL_COSTS', 'LOOK_UP_PRESCRIPTION_COSTS'],
];

export function MedicareLinks({ rules }: { rules: readonly AgeInRule[] }) {
  const texts = useTexts('ageInData');
  // The keys are put together from the group's prefix and the place: "helpful_programs" and 1 give
  // `helpful_programs_linkText1` and `helpful_programs_linkURL1`.
  const groups = linksIn(rules).map(({ heading, of, places }) => ({
    title: texts[heading],
    links: places.map(place => ({
      title: textByKey(texts, `${of}_linkText${place}`),
      address: textByKey(texts, `${of}_linkURL${place}`),
    })),
  }));
  return (
    <LinkGroups groups={groups} icon={ExternalLink} subCapability="MEDICARE_HELPFUL_LINKS" codes={CODES} />
  );
}
