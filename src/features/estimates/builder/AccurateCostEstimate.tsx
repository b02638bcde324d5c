import Copy from 'lucide-react-native/icons/copy';
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kindIcon } from '@/care/kinds/kindIcons';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Tabs } from '@/components/cards/Tabs';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { CarePath, CarePathService } from '@/services/member/estimates';
import { colors } from '@/themes/colors';
import { ResultPage } from '../results/ResultPage';
import { useOpening } from '../useOpening';
import { ServiceCard } from './ServiceCard';
import { useChooseProvider } from './useChooseProvider';
import { MOST_ESTIMATES, useEstimates } from './useEstimates';
import { useView } from './useView';

const STEP = 'SOS_STEP4_TRIAGE';

interface AccurateCostEstimateProps {
  carePath: CarePath;
  /** The kind of service that it is of. */
  categoryName?: string;
}

interface Notice {
  level: 'success' | 'error';
  text: string;
}

const nameOf = ({ carePathServiceHeader }: CarePathService) => carePathServiceHeader?.displayTag ?? '';

/** A treatment as a list of what is done. The member chooses who does it, in one estimate or in several. */
export default function AccurateCostEstimate({ carePath, categoryName }: AccurateCostEstimateProps) {
  const texts = useTexts('setsOfServicesCompare');
  const general = useTexts('general');
  const tell = useFindCareEvent();
  const estimates = useEstimates(carePath);
  const { names, name, defaults } = estimates;
  const { choose, hasFailed } = useChooseProvider(defaults, estimates.question);
  const carePathId = carePath.setId;
  const { view, compare, refusal, forgetRefusal } = useView({
    carePathId,
    carePathName: defaults?.carePathHeader?.carePathName ?? carePath.value,
    estimate: name,
    setNo: defaults?.setNo ?? '',
  });
  const [notice, setNotice] = useState<Notice>();
  useOpening('SOSStep4 | Add Provider');

  const services = defaults?.carePathServices ?? [];
  const open = services.filter(({ providerDetails }) => !providerDetails);
  const count = (event: string) => tell(STEP, event, { carepathId: carePathId, estimateName: name });
  const say = (level: Notice['level'], text: string, about = name) =>
    setNotice({ level, text: text.replace('[name]', about) });
  const begin = () => {
    setNotice(undefined);
    forgetRefusal();
  };

  const addProvider = (service: CarePathService, position: number) => {
    begin();
    const isChange = Boolean(service.providerDetails);
    count(isChange ? 'CHANGE_PROVIDER' : 'ADD_PROVIDER');
    if (isChange)
      return showAlert({
        title: nameOf(service),
        message: texts.changeQuestion,
        buttons: [
          {
            title: general.cancel,
            cancels: true,
            onPress: () => count('MODAL_CHANGE_PROVIDER_MODAL_CANCEL'),
          },
          {
            title: texts.changeProvider,
            onPress: () => {
              count('MODAL_CHANGE_PROVIDER_CHANGE');
              void choose(service, position);
            },
          },
        ],
      });
    if (position > 0 && !services[position - 1]?.providerDetails) return say('error', texts.inOrder);
    return choose(service, position);
  };
  const isFull = names.length >= MOST_ESTIMATES;
  const addEstimate = () => {
    begin();
    if (isFull) say('error', texts.mostEstimates);
    else estimates.start();
  };
  const copyEstimate = async () => {
    begin();
    if (isFull) return say('error', texts.mostEstimates);
    const copied = await estimates.copy();
    return copied ? say('success', texts.copied, copied) : say('error', texts.notDone);
  };
  const remove = async () => {
    count('MODAL_DELETE_ESTIMATE_DELETE');
    count('DELETE_ESTIMATE');
    const isDone = await estimates.remove();
    say(isDone ? 'success' : 'error', isDone ? texts.deleted : texts.notDone);
  };
  const deleteEstimate = () => {
    begin();
    showAlert({
      title: `${texts.estimate} ${name}`,
      message: texts.deleteQuestion.replace('[name]', name),
      buttons: [
        { title: general.cancel, cancels: true, onPress: () => count('MODAL_DELETE_ESTIMATE_CANCEL') },
        { title: texts.deleteEstimate, onPress: () => void remove() },
      ],
    });
  };
  const viewEstimate = () => {
    begin();
    count('SUBMIT_BUTTON');
    if (open.length) say('error', texts.incomplete.replace('[services]', open.map(nameOf).join(', ')));
    else view();
  };
  const compareAll = () => {
    begin();
    count('SUBMIT_BUTTON');
    return compare(estimates.entries);
  };

  const compareTitle = { 2: texts.compare2EstBtn, 3: texts.compare3EstBtn }[names.length];
  const problem = refusal ? texts[refusal] : hasFailed ? texts.notDone : undefined;
  return (
    <ResultPage
      title={carePath.value}
      bottom={
        estimates.state === 'shown' ? (
          <>
            {compareTitle ? <AppButton title={compareTitle} onPress={compareAll} /> : null}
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
          onSelect={(key, position) => {
            begin();
            tell(STEP, 'ESTIMATE_TAB', { carepathId: carePathId, estimateName: key });
            estimates.select(position);
          }}
        />
      ) : null}
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      {notice ? (
        <MessageBanner level={notice.level} onClose={() => setNotice(undefined)}>
          {notice.text}
        </MessageBanner>
      ) : null}
      <PageState state={estimates.state} onRetry={estimates.retry}>
        <View style={styles.intro}>
          <Icon of={kindIcon(categoryName)} size={26} color={colors.iconPrimary} />
          <AppText style={styles.text}>{texts.builderText}</AppText>
        </View>
        {services.map((service, position) => (
          <ServiceCard
            key={service.carePathServiceHeader?.claimNumber ?? position}
            service={service}
            position={position}
            onChoose={() => addProvider(service, position)}
          />
        ))}
        <View style={styles.tools}>
          <AppButton kind="smallLink" icon={Plus} title={texts.addEstimate} onPress={addEstimate} />
          <AppButton kind="smallLink" icon={Copy} title={texts.copyEstimate} onPress={copyEstimate} />
          <AppButton kind="smallLink" icon={Trash2} title={texts.deleteEstimate} onPress={deleteEstimate} />
        </View>
      </PageState>
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  intro: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
});
