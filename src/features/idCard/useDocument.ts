import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { isRunning } from '@/slices/isRunning';
import { pdfRequest } from './requests';
import { idCard } from './state';

const { downloadIDRequest } = idCard.actions;

/** The cards as a PDF. It is loaded when `isWanted` is true, unless this session already has it. */
export function useDocument({ isWanted }: { isWanted: boolean }) {
  const { dispatch, getState } = useStore<object>();
  const { isFetching, held, failure } = useSelector((root: object) => {
    const state = idCard.read(root);
    return {
      isFetching: state.downloadIDFetching,
      held: state.downloadIDSuccess,
      failure: state.downloadIDFailure,
    };
  }, shallowEqual);
  const load = () => dispatch(downloadIDRequest(pdfRequest(getState())));
  const loadFirst = useEffectEvent(() => {
    if (!held && !isRunning(getState(), downloadIDRequest)) load();
  });
  useEffect(() => {
    if (isWanted) loadFirst();
  }, [isWanted]);

  const pdf = held?.data?.pdfBytes;
  const missing = failure || held ? 'failed' : 'loading';
  return { pdf, state: pdf ? 'shown' : isFetching ? 'loading' : missing, load } as const;
}
