/*
 * Takes the member's figures, turns their benefits into prices by tier, and shows these as a table
 * on wide screens or as a list on others.
 */
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { Lead } from '../blocks/Lead';
import type { TourPageProps } from '../content';
import { useFigures } from '../costs/useFigures';
import { PhoneView, TabletView } from './PriceTable';
import { pharmacyPrices } from './pharmacyPrices';

/** What the member pays for medicines, by tier and kind of pharmacy. */
export function PrescriptionDrugCoverage({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const isWide = useIsWide();
  const { state, answer, retry } = useFigures();
  const benefits = answer?.data?.benefits;
  // This is undefined until there are benefits, unlike an empty list, which means that they hold
  // no medicine prices. The listState call below gets that difference.
  const prices = benefits && pharmacyPrices(benefits, texts);
  const Prices = isWide ? TabletView : PhoneView;
  return (
    <>
      <Lead of={content.headerObjMapper[0]?.content} />
      <PageState state={listState(state, prices)} onRetry={retry} message={texts.noMedicinePrices}>
        {prices ? <Prices prices={prices} /> : null}
      </PageState>
    </>
  );
}
