import { StyleSheet, View } from 'react-native';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { BY_MAIL, isByMail } from '@/care/kinds/byMail';
import { PRIMARY_CARE } from '@/care/kinds/codes';
import type { Wanted } from '@/care/search/wanted';
import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { InfoTip } from '@/components/feedback/InfoTip';
import { CheckBox } from '@/components/form/CheckBox';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { SubCategoryChoice } from '@/services/member/findCareChoices';
import { ChangeDoctorLine } from './ChangeDoctorLine';
import { Definitions, type Glossary } from './Definitions';
import { KindExplained } from './KindExplained';
import { PharmacyHelp } from './PharmacyHelp';
import { useTriageEvent } from './useTriageEvent';

interface Help {
  glossary: Glossary;
  /** Some of these providers see patients by video. */
  hasVideo?: boolean;
}

const HELP: Readonly<Record<string, Help | undefined>> = {
  triageSpecialist: { glossary: 'specialists', hasVideo: true },
  vision: { glossary: 'specialists' },
  supportServices: { glossary: 'specialists', hasVideo: true },
  behavioralHealth: { glossary: 'behavioralHealth', hasVideo: true },
  mentalHealthProfessional: { glossary: 'behavioralHealth', hasVideo: true },
  mentalHealthFacility: { glossary: 'behavioralHealth' },
  addictionTreatmentFacility: { glossary: 'behavioralHealth' },
  hospitalFacility: { glossary: 'facilities' },
};

/** The names in the log for searches, by their explanation. */
const SEARCHED_AS = {
  specialists: 'specialist',
  facilities: 'facility',
  behavioralHealth: 'behavior health',
} as const;

interface CareTypesProps extends Partial<Wanted> {
  /** The back end's name for the kind of care. */
  kind?: string;
  isAmongFacilities?: boolean;
}

/**
 * The types of provider within a kind of care. If the member doesn't know which one they need, or the types can't be
 * loaded, all providers are shown.
 */
export default function CareTypes({
  kind = '',
  title = '',
  categoryCode = '',
  isAmongFacilities = false,
  isVCO: startsWithVideo = false,
}: CareTypesProps) {
  const { allTypes } = useTexts('providerSearch');
  const texts = useTexts('behavioralhealth');
  const language = useLanguage().toUpperCase();
  const { navigate } = useModule<CareScreens>();
  const report = useTriageEvent();
  const [isVCO, setVCO] = useKeptState('isVCO', startsWithVideo && Boolean(HELP[kind]?.hasVideo));
  const { state, answer, retry } = useAnswer(myCareTeam, choiceCalls.getSubCategoryCode, {
    categoryCode,
    language,
  });
  const help = HELP[kind];

  const search = (wanted: Wanted) => {
    report('Continue');
    const triage_type = help ? SEARCHED_AS[help.glossary] : 'primary care';
    sendEvent('triage_search', { triage_type, triage_category: wanted.title });
    navigate('providerSearch', { wanted: { ...wanted, isVCO } });
  };
  const searchType = ({ label, value, ...codes }: SubCategoryChoice) => {
    sendEvent('triage_search', { triage_type: '[type]', triage_category: value });
    sendEvent('link_click', { link_type: 'dropdown', link_text: `${kind || 'primary care'} > ${value}` });
    report('Dropdown');
    if (kind === 'pharmacy')
      sendEvent('triage_search', { triage_type: 'oos pharmacy', triage_category: value });
    if (isByMail(codes.subCategoryCode)) return navigate(BY_MAIL[codes.subCategoryCode]);
    return search({ title: label, categoryCode: codes.categoryCode, subCategoryCode: codes.subCategoryCode });
  };
  const changeVCO = (isWanted: boolean) => {
    report('VIRTUAL_PROVIDERS');
    const link_text = `${texts.bhTriageStep1ProviderCheck} > ${isWanted}`;
    sendEvent('link_click', { link_type: 'checkbox', link_text });
    setVCO(isWanted);
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        {help?.glossary === 'behavioralHealth' ? <EmergencyCard /> : null}
        <AppText variant="title">{title}</AppText>
        <KindExplained kind={kind} title={title} isAmongFacilities={isAmongFacilities} />
        {help?.hasVideo ? (
          <View style={styles.video}>
            <View style={styles.check}>
              <CheckBox isChecked={isVCO} onChange={changeVCO}>
                {texts.bhTriageStep1ProviderCheck}
              </CheckBox>
            </View>
            <InfoTip title={texts.bhTriageStep1ToolTipLink}>{texts.toolTip}</InfoTip>
          </View>
        ) : null}
        <RowCard>
          <LinkRow bold title={allTypes} onPress={() => search({ title, categoryCode })} />
        </RowCard>
        <PageState state={partState(state, answer?.data)} onRetry={retry}>
          {answer?.data?.length ? (
            <RowCard>
              {answer.data.map(type => (
                <LinkRow key={type.subCategoryCode} title={type.label} onPress={() => searchType(type)} />
              ))}
            </RowCard>
          ) : null}
        </PageState>
        {help ? <Definitions of={help.glossary} /> : null}
        {categoryCode === PRIMARY_CARE ? <ChangeDoctorLine /> : null}
        {kind === 'pharmacy' ? <PharmacyHelp /> : null}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  video: { flexDirection: 'row', alignItems: 'flex-start' },
  check: { flexShrink: 1 },
});
