/*
 * Lays out the page of one conversation: header, letters, main button and options menu.
 * `useConversation` supplies the state and the entry, and the button and menu both work on that
 * entry. Both call `toFolders` once the conversation has left its folder.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useHasRoom } from '@/components/text/useHasRoom';
import { useTexts } from '@/member/texts';
import { useToFolders } from '../useToFolders';
import { Conversation, MainAction } from './Conversation';
import { MessageMenu } from './MessageMenu';
import { type ShownConversation, useConversation } from './useConversation';

/** One conversation, from the oldest letter to the newest. A draft is shown as it was saved. */
export default function MessageDetails(shown: Omit<ShownConversation, 'isPreview'>) {
  const texts = useTexts('messageCenter');
  const [isMenuOpen, openMenu] = useState(false);
  const toFolders = useToFolders();
  const conversation = useConversation(shown);
  const { entry, state } = conversation;
  // The entry may be known from the list before its letters have loaded, but actions are only
  // offered once they are shown.
  const ready = state === 'shown' ? entry : undefined;
  const hasRoom = useHasRoom();
  // Placed exactly once: below the scrolling letters if there is room, otherwise at their end.
  const answer = ready ? <MainAction entry={ready} onGone={toFolders} /> : null;
  return (
    <>
      <AppHeader
        text={texts.message}
        hideMenu
        action={ready && { icon: Ellipsis, label: texts.options, onPress: () => openMenu(true) }}
      />
      <Screen scrolls={false} bottom={hasRoom ? answer : null}>
        <Conversation {...conversation}>{hasRoom ? null : answer}</Conversation>
      </Screen>
      {ready && isMenuOpen ? (
        <MessageMenu entry={ready} onClose={() => openMenu(false)} onGone={toFolders} />
      ) : null}
    </>
  );
}
