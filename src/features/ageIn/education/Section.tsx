/*
 * Picks the content for a section: a component of its own, a list of links to the sections of a
 * group, or plain paragraphs. The plan's rules are passed down, so the parts filter their own
 * items. Presses on links to other sections go back up through `onSection`, and the parent does
 * the navigation.
 */
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import type { AgeInRule } from '@/services/member/ageIn';
import type { SectionKey } from '@/texts/ageInEducation';
import { AgeInPersonalizedChecklist } from '../checklist/AgeInPersonalizedChecklist';
import { MedicareLinks } from './MedicareLinks';
import { MedicarePdfs } from './MedicarePdfs';
import { MedicareVideos } from './MedicareVideos';
import { PlanOffers } from './PlanOffers';
import { toolsIn, topicsIn } from './sections';

interface SectionProps {
  section: SectionKey;
  rules: readonly AgeInRule[];
  /**
   * Empty if the member's answer names no agency number. Only the checklist gets it.
   */
  agencyNumber: string;
  onSection: (section: SectionKey) => void;
}

/** The content of a section below its title. */
export function Section({ section, rules, agencyNumber, onSection }: SectionProps) {
  const texts = useTexts('ageInData');
  switch (section) {
    case 'age_in_checklist':
      return <AgeInPersonalizedChecklist agencyNumber={agencyNumber} onSection={onSection} />;
    case 'medicare_products':
      return <PlanOffers />;
    case 'pdfs':
      return <MedicarePdfs rules={rules} />;
    case 'videos':
      return <MedicareVideos rules={rules} />;
    case 'helpful_links':
      return <MedicareLinks rules={rules} />;
    case 'medicare_education':
      return <Sections of={topicsIn(rules)} onSection={onSection} />;
    case 'medicare_resources_and_tools':
      // Unlike the topics above, the tools are empty when the plan hides this page.
      return <Sections of={toolsIn(rules)} onSection={onSection} />;
    // A section without a case ends up here and needs a text under its key, such as
    // `understanding_coverage_text`. Paragraphs are split at line breaks and serve as keys, so
    // they have to differ.
    default:
      return texts[`${section}_text`].split('\n').map(paragraph => (
        <BoldText key={paragraph} variant="body">
          {paragraph}
        </BoldText>
      ));
  }
}

function Sections({ of: keys, onSection }: Pick<SectionProps, 'onSection'> & { of: readonly SectionKey[] }) {
  const texts = useTexts('ageInData');
  // With no sections to link to, the card is left out too, so no empty frame appears.
  return keys.length ? (
    <RowCard>
      {keys.map(key => (
        <LinkRow
          key={key}
          title={texts[key]}
          note={texts[`${key}_section_description`]}
          onPress={() => onSection(key)}
        />
      ))}
    </RowCard>
  ) : null;
}
