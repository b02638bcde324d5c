import { useSelector, useStore } from 'react-redux';
import { useUnsent } from '@/components/form/useUnsent';
import { changedDraft, type DraftInEdit, newDraft } from '../drafts/drafts';
import { hasUnfinishedMessage } from '../drafts/unfinishedMessage';
import { useCopy } from '../drafts/useCopy';
import { useDraftKeeping } from '../drafts/useDraftKeeping';
import { useWritten } from '../drafts/useWritten';
import { messages } from '../state';

/** For the earlier pages of a new message: members who leave it there can save it as a draft. */
export function useUnfinished(draft?: DraftInEdit) {
  const { dispatch } = useStore<object>();
  const written = useWritten();
  const toDraft = () => (draft ? changedDraft(draft, written) : newDraft(written, 'close'));
  const keeping = useDraftKeeping(toDraft);
  const clear = () => {
    keeping.forget();
    dispatch(messages.actions.actionClearCompose());
  };
  const isWritten = useSelector(hasUnfinishedMessage);
  useCopy(keeping, { draft: toDraft(), isWritten });
  useUnsent(isWritten ? 'written' : 'nothing', { keeping, onLeave: clear, isHeldBelow: true });
}
