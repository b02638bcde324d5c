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

/** The estimates that the member keeps for one treatment, and the one that is open. */
export function useEstimates({ setId, value }: CarePath) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const partyId = useSelector(getPartyId);
  const held = useSelector(myCareTeam.read);
  const { selectedHeader, usedNames, sessionIDValue: sessionId } = held;
  /** Who comes back finds their estimates as they left them, unless those of another treatment took their place. */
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
  /** The back end works out the estimate that the member has turned away from: they compare it next. */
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
  // A treatment without any part is no answer: its estimate would have a price although nothing was chosen. Without
  // their numbers nobody could be chosen for the parts.
  const services = defaults.answer?.carePathServices ?? [];
  const isBroken =
    defaults.state === 'shown' &&
    !(services.length && services.every(service => service.carePathServiceHeader?.claimNumber));
  return {
    state: isLost ? known.state : isBroken ? ('failed' as const) : defaults.state,
    retry: isLost ? known.retry : defaults.retry,
    names,
    name: name ?? FIRST,
    /** Those whose number is known, in the order of their names. */
    entries: names.flatMap(one => held.estimatesArray.find(({ estimate }) => estimate === one) ?? []),
    defaults: defaults.answer,
    question: questionFor(name ?? FIRST),
    /** Asks which estimates the back end keeps. */
    keptQuestion,
    isFull: names.length >= MOST_ESTIMATES,
    select(position: number) {
      hasTurned.current = position !== selectedHeader;
      open(names, position);
    },
    /** What the next one will be called. */
    nextName: next.name,
    add: () => add(),
    drop(dropped: string) {
      dispatch(
        actions.updateEstimatesArray(held.estimatesArray.filter(({ estimate }) => estimate !== dropped)),
      );
      const left = names.filter(one => one !== dropped);
      // Its name stays taken: what is known of it must not be taken for a new one's. Without any the member starts anew.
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
