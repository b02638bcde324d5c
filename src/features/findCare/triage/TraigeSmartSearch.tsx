import Phone from 'lucide-react-native/icons/phone';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { SPECIALISTS } from '@/care/kinds/codes';
import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { useCall } from '@/components/outside/useCall';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ConditionCare } from '@/services/member/findCareChoices';
import { fill } from '@/texts/fill';
import { OwnDoctor } from '../start/OwnDoctor';
import { useTriageEvent } from './useTriageEvent';

interface TraigeSmartSearchProps {
  /** The member's condition in their own words. */
  categoryTerm?: string;
  conditionCode?: string;
  /** The specialties that treat this condition. */
  specialtyIds?: readonly string[];
  /** In emergencies, members shouldn't be told to ask their own doctor first. */
  isEmergency?: boolean;
  /** The same applies to members who may be thinking of harming themselves. */
  mayBeInCrisis?: boolean;
  /** The primary care physician can't help with this. */
  isForDentists?: boolean;
}

/** The providers who can treat a condition: the member's own doctor, or different specialists. */
export default function TraigeSmartSearch({
  categoryTerm = '',
  conditionCode = '',
  specialtyIds = [],
  isEmergency = false,
  mayBeInCrisis = false,
  isForDentists = false,
}: TraigeSmartSearchProps) {
  const texts = useTexts('behavioralhealth');
  const dial = useCall();
  const language = useLanguage().toUpperCase();
  const report = useTriageEvent();
  const { navigate } = useModule<CareScreens>();
  const { state, answer, retry } = useAnswer(myCareTeam, choiceCalls.getTriageConditionRequest, {
    conditionCode,
    specialtyIds,
    language,
  });
  const kinds = answer?.data ?? [];
  const asksOthersFirst = isEmergency || mayBeInCrisis;

  const titleOf = ({ categoryDescription, subCategoryDescription }: ConditionCare) =>
    [categoryDescription, subCategoryDescription].filter(Boolean).join(': ');
  const open = (care: ConditionCare) => {
    sendEvent('triage_search', { triage_type: 'conditions', triage_category: titleOf(care) });
    report('SELECTION');
    const {
      subCategoryDescription: title = categoryTerm,
      categoryCode = SPECIALISTS,
      subCategoryCode,
    } = care;
    navigate('providerSearch', { wanted: { title, categoryCode, subCategoryCode, conditionCode } });
  };
  const call = () => {
    report('Call_Button');
    dial(texts.nurseNumber);
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <EmergencyCard isAlert={isEmergency} />
        <AppText variant="title">{fill(texts.conditionTitle, { condition: categoryTerm })}</AppText>
        {asksOthersFirst || isForDentists ? null : (
          <>
            <AppText>{texts.conditionText}</AppText>
            <OwnDoctor />
          </>
        )}
        <PageState state={listState(state, answer?.data)} message={texts.conditionUnknown} onRetry={retry}>
          <RowCard>
            {kinds.map(care => (
              <LinkRow key={titleOf(care)} title={titleOf(care)} onPress={() => open(care)} />
            ))}
          </RowCard>
        </PageState>
        {asksOthersFirst ? <OwnDoctor /> : null}
        <RowCard>
          <LinkRow icon={Phone} title={texts.callNurse} note={texts.nurseNumber} onPress={call} />
        </RowCard>
      </Screen>
    </>
  );
}
