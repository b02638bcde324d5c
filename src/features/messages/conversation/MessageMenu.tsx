import { Dialog } from '@/components/feedback/Dialog';
import type { ConversationEntry } from '@/services/member/messages';
import { useHeadline } from '../letters/useHeadline';
import { useMessageActions } from './useMessageActions';

interface MessageMenuProps {
  entry: ConversationEntry;
  onClose: () => void;
  /** Called when the conversation has left its folder. */
  onGone?: () => void;
}

export function MessageMenu({ entry, onClose, onGone }: MessageMenuProps) {
  const actions = useMessageActions(entry, onGone);
  const headlineOf = useHeadline();
  return (
    <Dialog
      title={headlineOf(entry.message)}
      place="bottom"
      closable
      onDismiss={onClose}
      buttons={actions.map(({ title, onPress }) => ({
        title,
        kind: 'outlined',
        // The menu stays open until the action has finished, so that nobody presses twice.
        onPress: async () => {
          await onPress();
          onClose();
        },
      }))}
    />
  );
}
