import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { CarePath, EstimateEntry } from '@/services/member/estimateRecords';
import { getNextName } from '../nextName';
import { getPartyId } from '../selectors';

const { actions } = myCareTeam;
const FIRST = 'A';
const MOST_ESTIMATES = 3;

const tabOf = (name: string) => ({ name, key: name });

/** The member's saved estimates for one treatment, and the one that is open. */
export function useEstimates({ setId, value }: CarePath) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const partyId = useSelector(getPartyId);
  const held = useSelector(myCareTeam.read);
  const { selectedHeader, usedNames, sessionIDValue: sessionId } = held;
  /**
   * When members return, their estimates are as they left them, unless those of another treatment have replaced them.
   */
  const [hasBegun, setBegun] = useState(held.preCheckFlag && held.carePathId === setId);
  const names = hasBegun ? held.tabs.map(tab => tab.name) : [];
  const name = names[selectedHeader];

  const keptQuestion = { language, partyId, carepathId: setId };
  const known = useAnswer(myCareTeam, estimateCalls.getSosPreCheckSetDefaultsRequest, keptQuestion, {
    takesHeld: true,
  });
  const open = (shown: readonly string[], position: number) => {
    dispatch(actions.changeTabs(shown.map(tabOf)));
    dispatch(actions.changeSelectedHeader(position));
  };
  const begin = useEffectEvent(() => {
    const kept = known.answer?.listOfEstimates?.length ? known.answer.listOfEstimates : [FIRST];
    dispatch(actions.updateCarePathId(setId));
    dispatch(actions.changeUsedNames(kept));
    dispatch(actions.updateEstimatesArray(known.answer?.estimateDetails ?? []));
    open(kept, 0);
    dispatch(actions.actionPreCheckFlag(true));
    setBegun(true);
  });
  useEffect(() => {
    if (!hasBegun && known.state === 'shown') begin();
  }, [hasBegun, known.state]);

  const questionFor = (estimate: string) => ({ language, sessionId, partyId, setId, estimate });
  const defaults = useAnswer(
    myCareTeam,
    estimateCalls.getSosSetDefaultsRequest,
    name ? questionFor(name) : undefined,
    { takesHeld: true },
  );
  const hasTurned = useRef(false);
  /** Has the back end calculate the estimate that the member is leaving, because they will probably compare it next. */
  const price = (left: EstimateEntry) => {
    const carePathname = defaults.answer?.carePathHeader?.carePathName ?? value;
    const question = { partyId, carePathId: setId, carePathname, locale: language, ...left };
    dispatch(actions.postSosCalculateCostRequest(question));
  };
  const keepNumber = useEffectEvent((entry: EstimateEntry) => {
    const [left] = held.currentEstimate;
    if (hasTurned.current && left) price(left);
    hasTurned.current = false;
    const others = held.estimatesArray.filter(({ estimate }) => estimate !== entry.estimate);
    dispatch(actions.updateCurrentEstimate([entry]));
    dispatch(actions.updateEstimatesArray([...others, entry]));
  });
  const setNo = defaults.answer?.setNo;
  useEffect(() => {
    if (name && setNo !== undefined) keepNumber({ estimate: name, setNo });
  }, [name, setNo]);

  const next = getNextName(usedNames, held.counter);
  const add = (others = names) => {
    dispatch(actions.changeUsedNames([...usedNames, next.name]));
    dispatch(actions.changeCounter(next.counter));
    open([...others, next.name], others.length);
  };
  const isLost = known.state !== 'shown';
  // A treatment without parts counts as a failure, because its estimate would have a price although nothing was chosen.
  // So does one whose parts have no numbers, because no provider could be chosen for them.
  const services = defaults.answer?.carePathServices ?? [];
  const isBroken =
    defaults.state === 'shown' &&
    !(services.length && services.every(service => service.carePathServiceHeader?.claimNumber));
  return {
    state: isLost ? known.state : isBroken ? ('failed' as const) : defaults.state,
    retry: isLost ? known.retry : defaults.retry,
    names,
    name: name ?? FIRST,
    /** The saved estimates, in the order of their names. */
    entries: names.flatMap(one => held.estimatesArray.find(({ estimate }) => estimate === one) ?? []),
    defaults: defaults.answer,
    question: questionFor(name ?? FIRST),
    /** The request for the estimates that the back end has saved. */
    keptQuestion,
    isFull: names.length >= MOST_ESTIMATES,
    select(position: number) {
      hasTurned.current = position !== selectedHeader;
      open(names, position);
    },
    /** The name for the next estimate. */
    nextName: next.name,
    add: () => add(),
    drop(dropped: string) {
      dispatch(
        actions.updateEstimatesArray(held.estimatesArray.filter(({ estimate }) => estimate !== dropped)),
      );
      const left = names.filter(one => one !== dropped);
      // The deleted name stays reserved, so that its data can't be mistaken for a new estimate's. If no estimate is
      // left, the member starts again.
      if (left.length)
        open(
          left,
          name === dropped ? Math.min(selectedHeader, left.length - 1) : left.indexOf(name ?? FIRST),
        );
      else add([]);
    },
  };
}

export type Estimates = ReturnType<typeof useEstimates>;
