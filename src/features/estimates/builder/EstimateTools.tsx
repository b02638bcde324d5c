import Copy from 'lucide-react-native/icons/copy';
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { STEP } from './events';
import { useCopyAndDelete } from './useCopyAndDelete';
import type { Estimates } from './useEstimates';
import type { Say } from './useNotice';

interface EstimateToolsProps {
  estimates: Estimates;
  say: Say;
}

/** Buttons to add an estimate, and to copy or delete the open one. */
export function EstimateTools({ estimates, say }: EstimateToolsProps) {
  const texts = useTexts('setsOfServicesCompare');
  const general = useTexts('general');
  const tell = useEstimateEvent(STEP);
  const { name, isFull, question } = estimates;
  const { copy, remove, isResting, findOut } = useCopyAndDelete(estimates, (news, about) =>
    say(news === 'notDone' ? 'error' : 'success', fill(texts[news], { name: about })),
  );

  const unlessFull = (add: () => unknown) => () => {
    say();
    return isFull ? say('error', texts.mostEstimates) : add();
  };
  const askToDelete = () => {
    say();
    const about = { carepathId: question.setId, estimateName: name };
    showAlert({
      title: `${texts.estimate} ${name}`,
      message: fill(texts.deleteQuestion, { name }),
      buttons: [
        { title: general.cancel, cancels: true, onPress: () => tell('MODAL_DELETE_ESTIMATE_CANCEL', about) },
        {
          title: texts.deleteEstimate,
          onPress: () => {
            tell('MODAL_DELETE_ESTIMATE_DELETE', about);
            tell('DELETE_ESTIMATE', about);
            void remove();
          },
        },
      ],
    });
  };
  return (
    <>
      {findOut ? (
        <MessageBanner level="warning" link={{ title: general.tryAgain, onPress: findOut }}>
          {texts.changeUnknown}
        </MessageBanner>
      ) : null}
      <View style={styles.tools}>
        <AppButton
          kind="smallLink"
          icon={Plus}
          title={texts.addEstimate}
          disabled={isResting}
          onPress={unlessFull(estimates.add)}
        />
        <AppButton
          kind="smallLink"
          icon={Copy}
          title={texts.copyEstimate}
          disabled={isResting}
          onPress={unlessFull(copy)}
        />
        <AppButton
          kind="smallLink"
          icon={Trash2}
          title={texts.deleteEstimate}
          disabled={isResting}
          onPress={askToDelete}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
});
