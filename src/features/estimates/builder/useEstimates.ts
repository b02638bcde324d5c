import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { estimateCalls } from '@/care/slice/estimateCalls';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { CarePath, EstimateEntry } from '@/services/member/estimates';
import { ask } from '@/slices/flowMiddleware';
import { getNextName } from '../nextName';
import { getPartyId } from '../selectors';

const { actions } = myCareTeam;
const FIRST = 'A';
export const MOST_ESTIMATES = 3;

const tabOf = (name: string) => ({ name, key: name });

/** The estimates that the member keeps for one treatment, and the one that is open. */
export function useEstimates({ setId, value }: CarePath) {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const language = useLanguage();
  const partyId = useSelector(getPartyId);
  const held = useSelector(myCareTeam.read);
  const { tabs, selectedHeader, preCheckFlag: hasBegun, sessionIDValue: sessionId } = held;
  const name = tabs[selectedHeader]?.name;

  const known = useAnswer(
    myCareTeam,
    estimateCalls.getSosPreCheckSetDefaultsRequest,
    { language, partyId, carepathId: setId },
    { takesHeld: true },
  );
  const open = (names: readonly string[], position: number) => {
    dispatch(actions.changeTabs(names.map(tabOf)));
    dispatch(actions.changeSelectedHeader(position));
  };
  const begin = useEffectEvent(() => {
    const names = known.answer?.listOfEstimates?.length ? known.answer.listOfEstimates : [FIRST];
    dispatch(actions.changeUsedNames(names));
    dispatch(actions.updateEstimatesArray(known.answer?.estimateDetails ?? []));
    open(names, 0);
    dispatch(actions.actionPreCheckFlag(true));
  });
  useEffect(() => {
    if (!hasBegun && known.state === 'shown') begin();
  }, [hasBegun, known.state]);

  const questionFor = (estimate: string) => ({ language, sessionId, partyId, setId, estimate });
  const defaults = useAnswer(
    myCareTeam,
    estimateCalls.getSosSetDefaultsRequest,
    hasBegun && name ? questionFor(name) : undefined,
  );
  const isChosen = useRef(false);
  /** The back end gets the price of another estimate ready while the member still looks at its parts. */
  const prepare = (entry: EstimateEntry) => {
    if (!isChosen.current) return;
    isChosen.current = false;
    const carePathname = defaults.answer?.carePathHeader?.carePathName ?? value;
    const question = { partyId, carePathId: setId, carePathname, locale: language, ...entry };
    dispatch(actions.postSosCalculateCostRequest(question));
  };
  const keepNumber = useEffectEvent((entry: EstimateEntry) => {
    prepare(entry);
    const others = held.estimatesArray.filter(({ estimate }) => estimate !== entry.estimate);
    dispatch(actions.updateSetNo(entry.setNo));
    dispatch(actions.updateCarePathId(setId));
    dispatch(actions.updateCurrentEstimate([entry]));
    dispatch(actions.updateEstimatesArray([...others, entry]));
  });
  const setNo = defaults.answer?.setNo;
  useEffect(() => {
    if (name && setNo !== undefined) keepNumber({ estimate: name, setNo });
  }, [name, setNo]);

  const names = tabs.map(tab => tab.name);
  const add = (next: ReturnType<typeof getNextName>, others = names) => {
    dispatch(actions.changeUsedNames([...held.usedNames, next.name]));
    dispatch(actions.changeCounter(next.counter));
    open([...others, next.name], others.length);
  };
  const nextName = () => getNextName(held.usedNames, held.counter);
  const isLost = known.state !== 'shown';
  // A treatment without any part is no answer: its estimate would have a price although nothing was chosen.
  const isBroken = defaults.state === 'shown' && !defaults.answer?.carePathServices?.length;
  return {
    state: isLost ? known.state : isBroken ? ('failed' as const) : defaults.state,
    retry: isLost ? known.retry : defaults.retry,
    names,
    name: name ?? FIRST,
    /** Those whose number is known, in the order of their names. */
    entries: names.flatMap(one => held.estimatesArray.find(({ estimate }) => estimate === one) ?? []),
    defaults: defaults.answer,
    question: questionFor(name ?? FIRST),
    select(position: number) {
      isChosen.current = position !== selectedHeader;
      open(names, position);
    },
    /** Starts an empty one. */
    start: () => add(nextName()),
    /** Resolves to the name of the copy. */
    async copy() {
      const next = nextName();
      const request = {
        carepathId: setId,
        locale: language,
        currentEstimate: next.name,
        previousEstimate: name,
        previousEstimateSetNo: setNo,
      };
      const { ended } = await ask(store, actions.postSosCopyEstimateRequest(request));
      if (ended !== 'succeeded') return undefined;
      add(next);
      return next.name;
    },
    /** Resolves to whether it was done. */
    async remove() {
      const request = {
        carepathId: setId,
        partyId,
        webOrigin: 'digital-mobile-cqt',
        locale: language,
        estimate: name,
      };
      const { ended } = await ask(store, actions.getDeleteEstimateRequest(request));
      if (ended !== 'succeeded') return false;
      dispatch(actions.updateEstimatesArray(held.estimatesArray.filter(({ estimate }) => estimate !== name)));
      const left = names.filter(one => one !== name);
      // Its name stays taken: what is known of it must not be taken for a new one's. Without any the member starts anew.
      if (left.length) open(left, Math.min(selectedHeader, left.length - 1));
      else add(nextName(), []);
      return true;
    },
  };
}
