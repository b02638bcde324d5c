/*
 * Lists the providers chosen for an estimate under a banner with its price. The price and the
 * providers come from two separate requests, and the page state follows the providers, so a
 * missing price doesn't hide the list. Pressing a provider opens their details for the person
 * whose care is searched.
 */
import { useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { CareProfile } from '@/care/provider/CareProfile';
import { getSearchedRelative } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { ItemList } from '@/components/lists/ItemList';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { EstimatePage } from '../EstimatePage';
import { type PricedEstimate, usePrice } from '../priced';
import { getChoices } from '../selectors';
import { useOpening } from '../useOpening';
import { EstimateBanner } from './EstimateBanner';

/** The providers of the treatment's parts. */
export default function SelectedProviders({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { notChosen } = useTexts('setsOfServicesCompare');
  const language = useLanguage();
  // The details page gets the provider without `providerImageUrl`. That field is split off in the
  // list below and goes to the card alone, which takes it under the name `providerImageURL`.
  const { navigate } = useModule<CareScreens>();
  const personNum = useSelector(getSearchedRelative)?.personNo;
  const price = usePrice(estimate, { takesHeld: true });
  // `choices` makes the question differ after each new choice: if the count goes from 2 to 3, the
  // parameters are no longer those of the earlier answer, although treatment and estimate are the
  // same.
  const { state, answer, retry } = useAnswer(myCareTeam, estimateCalls.getSosSelectedProvidersRequest, {
    language,
    setId: estimate.carePathId,
    setNo: estimate.setNo,
    estimate: estimate.estimate,
    choices: useSelector(getChoices),
  });
  useOpening('SOSStep8 | Selected Providers', 'SOS_DETAILS', 'SELECTED_PROVIDERS');
  return (
    <EstimatePage header={texts.provCostPgTab3}>
      <EstimateBanner estimate={estimate} price={price.answer} />
      <PageState state={listState(state, answer?.providers)} message={notChosen} onRetry={retry}>
        <AppText>{texts.provSelProvHdrDet}</AppText>
        <ItemList>
          {(answer?.providers ?? []).map(({ providerImageUrl, ...provider }, place) => (
            <CareProfile
              // biome-ignore lint/suspicious/noArrayIndexKey: the same provider may do several parts
              key={place}
              provider={{ providerImageURL: providerImageUrl, ...provider }}
              onPress={() => navigate('providerDetails', { data: provider, personNum })}
            />
          ))}
        </ItemList>
      </PageState>
    </EstimatePage>
  );
}
