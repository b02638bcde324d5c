import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { fill } from '@/texts/fill';

export const PAGE = 'COMPARE_ESTIMATE';

/** The estimates being compared. Removing one affects only this page: the member's saved estimates stay. */
export function useTakeOut(carepathId: string, estimates: readonly ComparedEstimate[]) {
  const texts = useTexts('setsOfServicesCompare');
  const general = useTexts('general');
  const count = useEstimateEvent(PAGE);
  const { pop } = useModule();
  const [takenOut, setTakenOut] = useKeptState<readonly string[]>('taken out', []);
  const shown = estimates.filter(({ estimate }) => !takenOut.includes(estimate));

  const takeOut = ({ estimate }: ComparedEstimate) => {
    const isLast = shown.length <= 1;
    const confirm = () => {
      const event = isLast ? 'MODAL_REMOVE_LAST_ESTIMATE_YES' : 'MODAL_REMOVE_ONE_ESTIMATE_REMOVE';
      count(event, { carepathId, estimateName: estimate });
      if (isLast) pop();
      else setTakenOut([...takenOut, estimate]);
    };
    showAlert({
      title: `${texts.estimate} ${estimate}`,
      message: isLast ? texts.takeOutLast : fill(texts.takeOutQuestion, { name: estimate }),
      buttons: [
        { title: general.cancel, cancels: true },
        { title: isLast ? texts.errPgBackbtn : texts.takeOut, onPress: confirm },
      ],
    });
  };
  /** If the member has removed estimates, asks before discarding the comparison. */
  const leave = () => {
    if (!takenOut.length) return pop();
    const quit = () => {
      count('MODAL_QUIT_LEAVE', { carepathId });
      pop();
    };
    return showAlert({
      title: texts.quitTitle,
      message: texts.quitQuestion,
      buttons: [
        { title: general.cancel, cancels: true },
        { title: texts.quit, onPress: quit },
      ],
    });
  };
  useHardwareBack(() => {
    leave();
    return true;
  });
  return { shown, takeOut, leave };
}
