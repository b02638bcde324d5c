import { useSelector, useStore } from 'react-redux';
import { useUnsent } from '@/components/form/useUnsent';
import { changedDraft, type DraftInEdit, newDraft } from '../drafts/drafts';
import { hasUnfinishedMessage } from '../drafts/unfinishedMessage';
import { useDraftKeeping } from '../drafts/useDraftKeeping';
import { useWritten } from '../drafts/useWritten';
import { messages } from '../state';

/** For the pages of a new message before its last: whoever leaves the message there can save it. */
export function useUnfinished(draft?: DraftInEdit) {
  const { dispatch } = useStore<object>();
  const written = useWritten();
  const keeping = useDraftKeeping(() => (draft ? changedDraft(draft, written) : newDraft(written, 'close')));
  const clear = () => {
    keeping.forget();
    dispatch(messages.actions.actionClearCompose());
  };
  const state = useSelector(hasUnfinishedMessage) ? 'written' : 'nothing';
  useUnsent(state, keeping, clear, { isHeldBelow: true });
}
