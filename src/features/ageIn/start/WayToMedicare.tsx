import Briefcase from 'lucide-react-native/icons/briefcase';
import { ActionCard } from '@/components/cards/ActionCard';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useBlock } from '../blocks/useBlock';
import { HeaderCard } from './HeaderCard';
import { InPairs } from './InPairs';
import { MedicarePages } from './MedicarePages';
import { ProductSelection } from './ProductSelection';
import { ValuePropositions } from './ValuePropositions';

/** For members without Medicare. What the plan's editors write comes together, so that nothing moves under the finger. */
export function WayToMedicare() {
  const texts = useTexts('ageInData');
  const header = useBlock('postAgeInHeader');
  const pages = useBlock('medicareMadeEasier');
  const products = useBlock('productEnrollmentRequest');
  const reasons = useBlock('valuePropositionRequest');
  const blocks = [header, pages, products, reasons];
  // The steps are what the page is for. Of the others, those that came are on show.
  const state = blocks.some(block => block.state === 'loading') ? 'loading' : pages.state;
  const retry = () => {
    for (const block of blocks) if (block.state !== 'shown') void block.retry();
  };
  const work = <ActionCard fillsRow icon={Briefcase} title={texts.workTitle} text={texts.workText} />;
  return (
    <>
      <PageState state={state} onRetry={retry}>
        {header.card ? <HeaderCard {...header.card} /> : null}
        <MedicarePages cards={pages.cards} />
        <InPairs>
          {products.card ? <ProductSelection {...products.card} /> : null}
          {work}
        </InPairs>
        {reasons.card ? <ValuePropositions cards={reasons.cards} /> : null}
      </PageState>
      {state === 'shown' ? null : work}
    </>
  );
}
