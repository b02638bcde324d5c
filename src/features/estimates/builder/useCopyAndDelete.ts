import { useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useFirstLook } from '@/components/form/useFirstLook';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import type { Estimates } from './useEstimates';

const { actions } = myCareTeam;

/**
 * Copies or deletes the open estimate. If there is no answer, the list of saved estimates shows whether it worked.
 * `say` receives the name of the copy or of the deleted estimate.
 */
export function useCopyAndDelete(
  estimates: Estimates,
  say: (news: 'copied' | 'deleted' | 'notDone', about: string) => void,
) {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const texts = useTexts('setsOfServicesCompare');
  const { name, nextName, question, keptQuestion, defaults } = estimates;
  const { setId, partyId, language } = question;
  /** The name of the copy, or of the estimate being deleted. */
  const about = useRef('');

  const isKept = async () => {
    const outcome = await ask(store, actions.getSosPreCheckSetDefaultsRequest(keptQuestion));
    const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
    return answer?.listOfEstimates?.includes(about.current);
  };
  const words = { sent: texts.doneMeanwhile, refused: texts.notDone, unknown: texts.changeUnknown };
  const rules = {
    isWritten: false,
    words,
    failed: (end: 'refused' | 'unknown') => {
      if (end === 'refused') say('notDone', about.current);
    },
    /** Reloads the list for when the member returns. */
    left: (end: keyof typeof words) => {
      showAlert({ message: words[end] });
      dispatch(actions.getSosPreCheckSetDefaultsRequest(keptQuestion));
      dispatch(actions.actionPreCheckFlag(false));
    },
  };
  const copying = useSending(actions.postSosCopyEstimateRequest, {
    ...rules,
    hasArrived: isKept,
    succeeded: () => {
      // The copy brings its own providers, even if a deleted estimate had the same name.
      dispatch(actions.countChoice());
      estimates.add();
      say('copied', about.current);
    },
  });
  const deleting = useSending(actions.getDeleteEstimateRequest, {
    ...rules,
    hasArrived: async () => {
      const stands = await isKept();
      return stands === undefined ? undefined : !stands;
    },
    succeeded: () => {
      estimates.drop(about.current);
      say('deleted', about.current);
    },
  });
  useFirstLook(copying);
  useFirstLook(deleting);

  const unknown = [copying, deleting].find(({ state }) => state === 'unknown');
  return {
    copy() {
      about.current = nextName;
      return copying.send({
        carepathId: setId,
        locale: language,
        currentEstimate: nextName,
        previousEstimate: name,
        previousEstimateSetNo: defaults?.setNo,
      });
    },
    remove() {
      about.current = name;
      return deleting.send({
        carepathId: setId,
        partyId,
        webOrigin: 'digital-mobile-cqt',
        locale: language,
        estimate: name,
      });
    },
    /** True until the outcome is known, because the next name may already be taken. */
    isResting: copying.isResting || deleting.isResting,
    /** Set while the outcome is unknown. */
    findOut: unknown?.findOut,
  };
}
