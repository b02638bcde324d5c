/*
 * Offers the actions of useMessageActions as buttons of a dialog at the bottom, in the order the
 * hook gives them. onGone goes straight to the hook, which calls it once the conversation has left
 * its folder.
 */
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import type { ConversationEntry } from '@/services/member/messages';
import { useTopicName } from '../../useTopicName';
import { useMessageActions } from './useMessageActions';

interface MessageMenuProps {
  entry: ConversationEntry;
  onClose: () => void;
  /** The conversation has left its folder. */
  onGone?: () => void;
}

export function MessageMenu({ entry, onClose, onGone }: MessageMenuProps) {
  const texts = useTexts('messageCenter');
  const actions = useMessageActions(entry, onGone);
  const topicName = useTopicName();
  const { subject, topic } = entry.message;
  return (
    <Dialog
      title={subject || topicName(topic) || texts.options}
      place="bottom"
      closable
      onDismiss={onClose}
      buttons={actions.map(({ title, onPress }) => ({
        title,
        kind: 'outlined',
        // The menu closes first, since an action may open a dialog of its own, such as the
        // question before discarding, or move to another page.
        onPress: () => {
          onClose();
          void onPress();
        },
      }))}
    />
  );
}
