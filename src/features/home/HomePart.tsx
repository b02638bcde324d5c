import type { ReactNode } from 'react';
import { useStore } from 'react-redux';
import { PageShape } from '@/components/page/PageShape';
import { homeRequests } from './homeRequests';
import { MissingPart } from './MissingPart';
import type { PartState } from './partContents';

interface HomePartProps {
  state: PartState;
  /** Says what the member can't see while the data is missing. */
  missing: string;
  /** The action that loads the data. */
  request: { type: string };
  /** The part is a row in a card. */
  isRow?: boolean;
  children: ReactNode;
}

/** Shows a part of the home, a placeholder while it first loads, or one line that says what is missing. */
export function HomePart({ state, missing, request, isRow, children }: HomePartProps) {
  const { dispatch, getState } = useStore<object>();
  if (state === 'loading') return <PageShape cards={1} isRow={isRow} />;
  if (state !== 'failed') return children;

  const retry = () => {
    const again = homeRequests(getState()).find(({ type }) => type === request.type);
    if (again) dispatch(again);
  };
  return <MissingPart missing={missing} onRetry={retry} />;
}
