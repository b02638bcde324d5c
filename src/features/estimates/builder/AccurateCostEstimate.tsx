import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { kindIcon } from '@/care/kinds/kindIcons';
import { useCareName } from '@/care/useCareName';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Tabs } from '@/components/cards/Tabs';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { CarePath, EstimateEntry } from '@/services/member/estimateRecords';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { EstimatePage } from '../EstimatePage';
import { useOpening } from '../useOpening';
import { EstimateTools } from './EstimateTools';
import { STEP, submitEvent } from './events';
import { ServiceCards } from './ServiceCards';
import { useEstimates } from './useEstimates';
import { useNotice } from './useNotice';
import { useView } from './useView';

interface AccurateCostEstimateProps {
  carePath: CarePath;
  /** The category of the treatment. */
  categoryName?: string;
}

/** The parts of a treatment, for each of which the member chooses a provider, in one or several estimates. */
export default function AccurateCostEstimate({ carePath, categoryName }: AccurateCostEstimateProps) {
  const texts = useTexts('setsOfServicesCompare');
  const tell = useFindCareEvent();
  const count = useEstimateEvent(STEP);
  const nameCare = useCareName();
  const estimates = useEstimates(carePath);
  const { names, name, defaults } = estimates;
  const { say, notice } = useNotice();
  const { width, height } = useWindowDimensions();
  const inColumns = useIsWide() && width > height;
  const carePathId = carePath.setId;
  const priced = {
    carePathId,
    carePathName: defaults?.carePathHeader?.carePathName ?? carePath.value,
    categoryName,
    estimate: name,
    setNo: defaults?.setNo ?? '',
    isPreferred: defaults?.carePathServices?.every(({ providerDetails }) => providerDetails?.isPpnProvider),
  };
  const { view, compare } = useView(priced, estimates.question);
  useOpening('SOSStep4 | Add Provider');

  const submit = () => {
    say();
    tell(STEP, 'SUBMIT_BUTTON');
    count(submitEvent(names.length), { carepathId: carePathId });
  };
  const viewEstimate = () => {
    submit();
    const open = (defaults?.carePathServices ?? []).flatMap(({ carePathServiceHeader, providerDetails }) =>
      providerDetails ? [] : (carePathServiceHeader?.displayTag ?? ''),
    );
    if (defaults?.allSelected ?? !open.length) return view();
    const missing = fill(texts.incomplete, { services: open.join(', ') });
    return say('error', open.length ? missing : texts.notDone);
  };
  const compareThese = async (entries: readonly EstimateEntry[]): Promise<void> => {
    submit();
    const refusal = await compare(entries);
    if (typeof refusal === 'string') return say('error', texts[refusal]);
    if (!refusal) return undefined;
    const { open, finished } = refusal;
    const [one, other] = finished;
    const title = one && other && fill(texts.compareOthers, { one: one.estimate, other: other.estimate });
    return say(
      'error',
      open.length > 1
        ? fill(texts.someIncomplete, { names: open.join(', ') })
        : fill(texts.oneIncomplete, { name: open.join() }),
      title ? { title, onPress: () => compareThese(finished) } : undefined,
    );
  };
  const turnTo = (key: string, position: number) => {
    say();
    count('ESTIMATE_TAB', { carepathId: carePathId, estimateName: key }, `ESTIMATE ${key}`);
    estimates.select(position);
  };

  const compareTitle = { 2: texts.compare2EstBtn, 3: texts.compare3EstBtn }[estimates.entries.length];
  return (
    <EstimatePage
      step={5}
      count={5}
      title={nameCare(carePath.value)}
      wide={inColumns}
      bottom={
        estimates.state === 'shown' ? (
          <>
            {compareTitle ? (
              <AppButton title={compareTitle} onPress={() => compareThese(estimates.entries)} />
            ) : null}
            <AppButton
              kind={compareTitle ? 'outlined' : 'main'}
              title={compareTitle ? texts.viewThisOne : texts.viewEstBtn}
              onPress={viewEstimate}
            />
          </>
        ) : null
      }
    >
      {names.length > 1 ? (
        <Tabs
          items={names.map(one => ({ key: one, title: `${texts.estimate} ${one}` }))}
          selected={name}
          onSelect={turnTo}
        />
      ) : null}
      {notice}
      <PageState state={estimates.state} onRetry={estimates.retry}>
        <View style={styles.intro}>
          <Icon of={kindIcon(categoryName)} size={26} color={colors.iconPrimary} />
          <AppText style={styles.text}>{texts.builderText}</AppText>
        </View>
        <ServiceCards key={name} estimates={estimates} priced={priced} say={say} inColumns={inColumns} />
      </PageState>
      {estimates.names.length ? <EstimateTools estimates={estimates} say={say} /> : null}
    </EstimatePage>
  );
}

const styles = StyleSheet.create({
  intro: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
