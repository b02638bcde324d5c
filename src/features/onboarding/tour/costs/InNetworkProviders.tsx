/*
 * Lists what visits cost, below an opening text from the editors. The prices come from the plan's
 * benefits through visitPrices, while one extra row has a selector of its own. The PageState is
 * governed by the first visit price, so that extra row depends on it too. The link at the end
 * explains the terms in an alert.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { showAlert } from '@/components/feedback/showAlert';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';
import { AmountRow } from '../blocks/AmountRow';
import type { TourPageProps } from '../content';
import { getQuenlarPCP } from './careCosts';
import { PriceRow } from './PriceRow';
import { useFigures } from './useFigures';
import { visitPrices } from './visitPrices';

/** What the member pays for visits to doctors in the plan's network. */
export function InNetworkProviders({ content: { descOne, descTwo } }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const isMedicare = useSelector(getOrvStatus);
  const quenlarPrice = useSelector(getQuenlarPCP);
  const record = useRecordStep(getExploreMyPlanItems);
  const { state, answer, retry } = useFigures();
  // Before an answer visitPrices works on an empty object. The names it returns also serve as keys
  // of the rows, so they have to differ from each other.
  const visits = visitPrices(answer?.data?.benefits ?? {});
  // This explanation is given to the row in first place, for Medicare members only. It goes by
  // position and not by name, so a change to the order in visitPrices would attach it to another
  // kind of visit.
  const primaryCare = {
    title: texts.L1PrimaryTitle,
    text: texts.L1PrimaryPopUpDesc,
    onOpen: () => void record('COSTS_COPAY_L1_INFO'),
  };
  return (
    <>
      {descOne || descTwo ? (
        <AppText variant="lead">
          <AppText variant="bodyBold">{descOne}</AppText>
          {descTwo}
        </AppText>
      ) : null}
      <PageState state={partState(state, visits[0])} onRetry={retry}>
        {quenlarPrice ? <AmountRow amount={quenlarPrice} label={texts.quenlarPCP} /> : null}
        {visits.map(({ name, prices }, place) => (
          <PriceRow
            key={name}
            prices={prices}
            label={name}
            tip={isMedicare && place === 0 ? primaryCare : undefined}
          />
        ))}
        <AppButton
          kind="link"
          title={texts.copayTitle}
          onPress={() => showAlert({ title: texts.copayTitle, message: texts.costShareExplaination })}
        />
      </PageState>
    </>
  );
}
