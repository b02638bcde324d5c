import { PageState } from '@/components/page/PageState';
import { useBlock } from '../blocks/useBlock';
import { HeaderCard } from './HeaderCard';
import { MedicarePages } from './MedicarePages';
import { ProductSelection } from './ProductSelection';
import { ValuePropositions } from './ValuePropositions';

/** What the plan's editors say about Medicare. They come together, so that nothing moves under the finger. */
export function EditorsBlocks() {
  const header = useBlock('postAgeInHeader');
  const pages = useBlock('medicareMadeEasier');
  const reasons = useBlock('valuePropositionRequest');
  const products = useBlock('productEnrollmentRequest');
  const blocks = [header, pages, reasons, products];
  const retry = () => {
    for (const block of blocks) if (block.state !== 'shown') void block.retry();
  };
  const isLoading = blocks.some(({ state }) => state === 'loading');
  return (
    // The steps are what the page is for. Of the others, those that came are on show.
    <PageState state={isLoading ? 'loading' : pages.state} onRetry={retry}>
      {header.card ? <HeaderCard {...header.card} /> : null}
      <MedicarePages cards={pages.cards} />
      {products.card ? <ProductSelection {...products.card} /> : null}
      {reasons.card ? <ValuePropositions cards={reasons.cards} /> : null}
    </PageState>
  );
}
