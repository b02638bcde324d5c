import { useSelector } from 'react-redux';
import { useUnsent } from '@/components/form/useUnsent';
import { useModule } from '@/navigation/useModule';
import { changedDraft, type DraftInEdit, newDraft } from '../../drafts';
import { hasUnfinishedMessage } from '../../unfinishedMessage';
import { useWritten } from '../../useWritten';
import { useDraftKeeping } from './useLetter';

/** For the pages of a new message before its last: whoever leaves them can save it. Returns the way back. */
export function useUnfinished(draft?: DraftInEdit) {
  const { pop } = useModule();
  const written = useWritten();
  const { keeping } = useDraftKeeping(() =>
    draft ? changedDraft(draft, written) : newDraft(written, 'close'),
  );
  const mayLeave = useUnsent(useSelector(hasUnfinishedMessage) ? 'written' : 'nothing', keeping);
  return () => {
    // The page before holds the same message.
    mayLeave();
    pop();
  };
}
