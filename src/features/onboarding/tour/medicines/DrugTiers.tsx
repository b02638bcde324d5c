/*
 * Explains the medicine tiers: a sentence with a bold middle, the tiers as points, a link to the
 * covered medicines and, if the content has one, a banner about specialty medicines. All but the
 * banner come from the header entry, and the member's texts fill in for a missing button title or
 * link.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';
import { Points } from '../blocks/Points';
import { type ContentEntry, entryOf, type TourPageProps, textOf, type Words } from '../content';

/** Matches the note about specialty medicines, which has different names in group and individual plans. */
const SPECIALTY = /card_1_prescriptions_pg_2_drug_tiers_(group|iu65)/;

/**
 * The pattern has no g flag, so each test starts at the beginning of the title. With that flag it
 * would remember its last position between entries.
 */
const isSpecialty = ({ pageTitle = '' }: ContentEntry) => SPECIALTY.test(pageTitle);

/** A sentence whose middle is bold. */
function Sentence({ words }: { words: Words }) {
  if (!words || typeof words === 'string') return words ? <AppText>{words}</AppText> : null;
  // Each item goes to textOf in a list of its own, to get three separate texts. Items after the
  // third aren't shown.
  const [before, middle, after] = words.map(word => textOf([word]));
  return (
    <AppText>
      {before}
      <AppText variant="bodyBold">{middle}</AppText>
      {after}
    </AppText>
  );
}

/** The prices of medicines by tier, with a link to the list of covered ones. */
export function DrugTiers({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const record = useRecordStep(getExploreMyPlanItems);
  const { content: explanation, content2: tiers, buttonText, buttonLink } = entryOf(content, 'header');
  const specialty = textOf(content.headerObjMapper.findLast(isSpecialty)?.content);
  // A tier without a text of its own still gets a point, with preventiveDrugsDesc as its text.
  const points = Array.isArray(tiers) ? tiers : [];
  return (
    <>
      <Sentence words={explanation} />
      <Points
        texts={points.map(point => (typeof point === 'object' && point?.text) || texts.preventiveDrugsDesc)}
      />
      <AppButton
        kind="link"
        startsLeft
        title={buttonText || texts.coveredDrugs}
        onPress={() => {
          openWebPage(buttonLink ?? texts.drugEstimatorLink);
          record('SEE_MY_COVERED_DRUGS');
        }}
      />
      {specialty ? <MessageBanner>{specialty}</MessageBanner> : null}
    </>
  );
}
