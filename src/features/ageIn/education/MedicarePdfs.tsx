/*
 * Lists the Medicare documents by topic, with titles and addresses from the member's texts, and
 * leaves drawing, logging and opening to `LinkGroups`.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { useTexts } from '@/member/texts';
import type { AgeInRule } from '@/services/member/ageIn';
import { LinkGroups } from './LinkGroups';
import { documentsIn } from './sections';

const CODES = [
  [
    'ORIGINAL_MEDICARE_VS_MEDICARE_ADVANTAGE',
    '10_THINGS_EVERYONE_SHOULD_KNOW_ABOUT_MEDICARE',
    'COMMON_MISTAKES_WHEN_ENROLLING',
    "7_THINGS_THAT_ORIGINAL_MEDICARE_DOESN'T_COVER",
  ],
  ['LEARNING_ABOUT_MSP', 'GETTING_EXTRA_HELP_TO_PAY_FOR_PART_D', 'UNDERSTANDING_AND_PAYING_FOR_YOUR_PART_B'],
  [
    'APPEALING_YOUR_IRMAA_PART_B_PREMIUM',
    'COMPARING_MEDICARE_PLAN_TYPES',
    'RETIRING_AT_65_WITH_INDIVIDUAL_PLAN',
    'RETIRING_AFTER_65_WITH_INDIVIDUAL_PLAN',
  ],
];

export function MedicarePdfs({ rules }: { rules: readonly AgeInRule[] }) {
  const texts = useTexts('ageInData');
  // Topics come in the plan's order. One whose documents aren't allowed arrives with no names, and
  // `LinkGroups` then drops its heading as well. For `coverage_pdf_1` the title has that same key
  // and the address is under `coverage_pdf_1_links`.
  const groups = documentsIn(rules).map(({ topic, names }) => ({
    title: texts[topic],
    links: names.map(name => ({ title: texts[name], address: texts[`${name}_links`] })),
  }));
  return (
    <LinkGroups
      areDocuments
      groups={groups}
      icon={FileText}
      subCapability="MEDICARE_RESOURCES"
      codes={CODES}
    />
  );
}
