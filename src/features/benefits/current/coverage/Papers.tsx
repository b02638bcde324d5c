import FileText from 'lucide-react-native/icons/file-text';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { planYear } from '@/member/plan/planYear';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { BenefitDocument } from '@/services/member/benefits';
import { textByKey } from '@/texts/textByKey';
import { openPage } from '../../openPage';
import { benefits } from '../../state';

const DOCUMENTS = {
  vision: 'integratedVisionBenefitDocuments',
  dental: 'integratedDentalBenefitDocuments',
} as const;

/** Links to the plan's documents about vision or dental care. */
export function Papers({ category }: { category: string }) {
  const texts = useTexts('benefits');
  const trackPress = useTrackPress();
  const answer = useSelector((root: object) => benefits.read(root).benefits);
  const documents = category in DOCUMENTS ? answer?.[DOCUMENTS[category as keyof typeof DOCUMENTS]] : [];

  const open = ({ link, subSubCapability }: BenefitDocument) => {
    const press = { capability: 'COVERAGE', subCapability: 'COVERAGE_BREAKDOWN', subSubCapability };
    trackPress(press);
    openPage(`${link}${planYear(texts.currentEffectiveYr)}`);
  };
  return (
    <RowCard>
      {documents?.map(document => (
        <LinkRow
          key={document.link}
          icon={FileText}
          title={textByKey(texts, document.subHeader) || document.subHeader}
          note={texts.viewCareBenefits}
          onPress={() => open(document)}
        />
      ))}
    </RowCard>
  );
}
