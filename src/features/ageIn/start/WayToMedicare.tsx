/*
 * Loads four blocks of editors' content and arranges them around the member's own dates. Only the
 * steps block shows its loading and error states; the other three simply appear once they have a
 * card. The card about work comes first for members with a plan from a job and otherwise shares a
 * row with the introduction.
 */
import Briefcase from 'lucide-react-native/icons/briefcase';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { PageState } from '@/components/page/PageState';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useBlock } from '../blocks/useBlock';
import { HeaderCard } from './HeaderCard';
import { InPairs } from './InPairs';
import { MedicarePages } from './MedicarePages';
import { OwnDates } from './OwnDates';
import { ProductSelection } from './ProductSelection';
import { ValuePropositions } from './ValuePropositions';

/** For members without Medicare. The steps matter most, so anything that loads late is shown below them. */
export function WayToMedicare() {
  const texts = useTexts('ageInData');
  const pages = useBlock('medicareMadeEasier');
  const header = useBlock('postAgeInHeader');
  const products = useBlock('productEnrollmentRequest');
  const reasons = useBlock('valuePropositionRequest');
  // Reached from the steps' error state, but it also reloads any other block that failed, since
  // those offer no retry of their own. Blocks that are loading, empty or shown are left alone.
  const retry = () => {
    for (const block of [pages, header, products, reasons]) if (block.state === 'failed') void block.retry();
  };
  const isAtWork = useSelector(getPlanKind) === 'employer';
  const work = <ActionCard fillsRow icon={Briefcase} title={texts.workTitle} text={texts.workText} />;
  return (
    <>
      {isAtWork ? work : null}
      {pages.state === 'empty' ? null : (
        <PageState state={pages.state} onRetry={retry}>
          <MedicarePages cards={pages.cards} />
        </PageState>
      )}
      <OwnDates />
      <InPairs>
        {isAtWork ? null : work}
        {header.card ? <HeaderCard {...header.card} /> : null}
      </InPairs>
      {products.card ? <ProductSelection {...products.card} /> : null}
      {reasons.card ? <ValuePropositions cards={reasons.cards} /> : null}
    </>
  );
}
