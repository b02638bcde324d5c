import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { estimateCalls } from '@/care/slice/estimateCalls';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { showAlert } from '@/components/feedback/showAlert';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ComparedEstimate, EstimateEntry } from '@/services/member/estimates';
import { colors } from '@/themes/colors';
import { totalOf, useCostQuestion } from '../priced';
import { PartlyPriced } from '../results/PartlyPriced';
import { ResultPage } from '../results/ResultPage';
import { ComparedServices } from './ComparedServices';
import { compareQuestion } from './compareQuestion';

interface CompareEstimatesPageProps {
  carePathId: string;
  carePathName: string;
  entries: readonly EstimateEntry[];
}

const isPartly = ({ costAvailability }: ComparedEstimate) =>
  costAvailability?.status === 'PARTIALLY_AVAILABLE';

/** Two or three estimates of one treatment side by side. */
export default function CompareEstimatesPage({
  carePathId,
  carePathName,
  entries,
}: CompareEstimatesPageProps) {
  const texts = useTexts('setsOfServicesCompare');
  const general = useTexts('general');
  const tell = useFindCareEvent();
  const { navigate, pop } = useModule<CareScreens>();
  const [takenOut, setTakenOut] = useKeptState<readonly string[]>('taken out', []);
  const { partyId, locale = 'EN' } = useCostQuestion({ carePathId, carePathName, estimate: '', setNo: '' });
  const { state, answer, retry } = useAnswer(
    myCareTeam,
    estimateCalls.getSosCompareEstimatesRequest,
    compareQuestion({ carePathId, partyId, locale, entries }),
    { takesHeld: true },
  );
  const all = answer?.estimates ?? [];
  const shown = all.filter(one => !takenOut.includes(one.estimate) && totalOf(one) !== undefined);
  const count = (event: string, estimateName?: string) =>
    tell('COMPARE_ESTIMATE', event, { carepathId: carePathId, estimateName });

  const view = ({ estimate, setNo }: ComparedEstimate) => {
    count('VIEW_ESTIMATE_DETAILS', estimate);
    navigate('CostEstimateResults', { estimate: { carePathId, carePathName, estimate, setNo } });
  };
  const takeOut = ({ estimate }: ComparedEstimate) => {
    const isLast = shown.length <= 1;
    const confirm = () => {
      count(isLast ? 'MODAL_REMOVE_LAST_ESTIMATE_YES' : 'MODAL_REMOVE_ONE_ESTIMATE_REMOVE', estimate);
      if (isLast) pop();
      else setTakenOut([...takenOut, estimate]);
    };
    showAlert({
      title: `${texts.estimate} ${estimate}`,
      message: isLast ? texts.takeOutLast : texts.takeOutQuestion.replace('[name]', estimate),
      buttons: [
        { title: general.cancel, cancels: true },
        { title: isLast ? texts.errPgBackbtn : texts.takeOut, onPress: confirm },
      ],
    });
  };
  const goBack = () => {
    count('NO_ESTIMATE_BACK_TO_BUILD');
    pop();
  };
  return (
    <ResultPage title={texts.compareTitle}>
      <PageState
        state={state === 'shown' && !shown.length ? 'empty' : state}
        title={texts.errNoCostHdr}
        message={texts.errNoCostCont}
        action={{ title: texts.errPgBackbtn, onPress: goBack }}
        onRetry={retry}
      >
        <AppText variant="title">{carePathName}</AppText>
        <View style={styles.row}>
          {shown.map(one => (
            <View key={one.estimate} style={styles.estimate}>
              <View style={styles.top}>
                <AppButton
                  kind="smallLink"
                  startsLeft
                  title={`${texts.estimate} ${one.estimate}`}
                  onPress={() => view(one)}
                />
                <IconButton
                  icon={X}
                  size={18}
                  label={`${texts.takeOut}, ${texts.estimate} ${one.estimate}`}
                  onPress={() => takeOut(one)}
                />
              </View>
              <AppText variant="amount" color={isPartly(one) ? colors.cautionText : undefined}>
                {totalOf(one)}
              </AppText>
            </View>
          ))}
        </View>
        {shown.some(isPartly) ? <PartlyPriced /> : null}
        <CollapsiblePanel
          title={texts.compEstcostDetails}
          startsOpen
          onToggle={isOpen => count(isOpen ? 'SHOW_DETAILS' : 'HIDE_DETAILS')}
        >
          <ComparedServices services={answer?.services ?? []} places={shown.map(one => all.indexOf(one))} />
        </CollapsiblePanel>
      </PageState>
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  estimate: { flex: 1, minWidth: 0 },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
