import { useSelector, useStore } from 'react-redux';
import { MENTAL_HEALTH, PHARMACIES } from '@/care/kinds/codes';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { member } from '@/member/plan/olderMember';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { OlderCareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { SpecialityType } from '@/services/older/providers';
import { PharmacyHelp } from '../triage/PharmacyHelp';
import { BY_MAIL, isExplained } from './lists';
import { provider } from './search/state';
import { useOlderSearch } from './useOlderSearch';

const { actions, calls } = provider;

interface SpecialitiesProps {
  title?: string;
  categoryCode?: string;
}

/** The specialties within one kind of care. */
export default function Specialities({ title = '', categoryCode = '' }: SpecialitiesProps) {
  const { dispatch } = useStore();
  const { navigate } = useModule<OlderCareScreens>();
  const { search } = useOlderSearch();
  const { isO65MedSuppPlan, segment } = useSelector(member.read).visibilityRules ?? {};
  const request = { categoryCode, isO65MedSuppPlan, segment };
  const { allTypes } = useTexts('providerSearch');
  const { homeDeliveryTitle } = useTexts('pharmacy');
  const { state, answer, retry } = useAnswer(provider, calls.sendSpecialityTypeRequest, request);

  /** Entries that the app has added to the back end's list are translated here. */
  const nameOf = ({ subCategoryCode, subCategoryName }: SpecialityType) => {
    if (!subCategoryCode) return allTypes;
    return categoryCode === PHARMACIES && subCategoryCode === BY_MAIL ? homeDeliveryTitle : subCategoryName;
  };
  const open = ({ subCategoryCode, subCategoryName }: SpecialityType) => {
    const label = `user selected a speciality type: ${subCategoryName}`;
    sendEvent('provider search scenario', 'selected speciality type', label);
    dispatch(actions.changeSubCategoryCode(subCategoryCode));
    if (isExplained(categoryCode, subCategoryCode)) return navigate('ProviderTypeInfo');
    dispatch(actions.changeSpecialityType(subCategoryName));
    return search(subCategoryCode ? subCategoryName : title, { categoryCode, subCategoryCode });
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        {categoryCode === MENTAL_HEALTH ? <EmergencyCard /> : null}
        <AppText variant="title">{title}</AppText>
        <PageState state={state} onRetry={retry}>
          <RowCard>
            {(answer ?? []).map(type => (
              <LinkRow
                key={type.subCategoryCode}
                bold={!type.subCategoryCode}
                title={nameOf(type)}
                onPress={() => open(type)}
              />
            ))}
          </RowCard>
        </PageState>
        {categoryCode === PHARMACIES ? <PharmacyHelp /> : null}
      </Screen>
    </>
  );
}
