import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { composeSetters, NOTHING_WRITTEN } from './calls/compose';
import { composeCalls } from './calls/composeCalls';
import { fileCalls } from './calls/fileCalls';
import { aboutFiles, fileSetters } from './calls/files';
import { folderCalls } from './calls/folderCalls';
import { knownSetters, knownState } from './calls/knownByName';
import { olderSetters, olderState } from './calls/older';
import { olderCalls } from './calls/olderCalls';
import { without } from './conversations';

/** The state of the folders, as the member left them. */
const shownFolder = {
  /** 0 is the inbox, 1 sent, 2 drafts, and 3 the archive. */
  selectedIndexProp: 0,
  messagesTabActive: true,
  messagesRange: [0, 9] as readonly [first: number, last: number],
  savedConversations: [] as readonly ConversationEntry[],
  /** For the inbox. The folder, the tab and the phone's badge all show this number. */
  unreadCountProp: null as number | null,
  unreadAlertsCountProp: null as number | null,
  selectedMessageDetails: null as ConversationRecord | null,
  discardClickStatus: false,
};

/**
 * The message centre: its folders, the message being written, and choices that other pages have already made for it.
 */
export const messages = makeSlice(
  'messages',
  {
    state: { ...shownFolder, ...NOTHING_WRITTEN, ...aboutFiles, ...olderState, ...knownState },
    calls: { ...folderCalls, ...composeCalls, ...fileCalls, ...olderCalls },
    shared: ['updateTotalMessages', 'clearMessageNotification'],
    saves: [
      ...Object.keys(shownFolder),
      'messageTopicsSuccess',
      'planInfoSuccess',
      'selectedMailOption',
      'selectedFilterOption',
      'totalMessages',
    ],
  },
  {
    ...composeSetters,
    ...fileSetters,
    ...olderSetters,
    ...knownSetters,
    actionSavedConversations: 'savedConversations',
    /** A conversation or draft has left the open folder, whose total is from before. */
    conversationLeft: (left: ConversationRecord, { savedConversations, conversationsSuccess: page }) => {
      const stay = without(savedConversations, left);
      const count = Number(page?.totalListCount) - (savedConversations.length - stay.length);
      return {
        savedConversations: stay,
        conversationsSuccess: page && { ...page, totalListCount: count },
      };
    },
    actionMessagesRange: 'messagesRange',
    actionSelectedIndexProp: 'selectedIndexProp',
    actionUnreadCountProp: 'unreadCountProp',
    actionUnreadAlertsCountProp: 'unreadAlertsCountProp',
    actionMessagesTabActive: 'messagesTabActive',
    /** Prevents earlier results from being shown again. */
    clearMessageNotification: () => ({
      sendMessageSuccess: null,
      sendMessageError: null,
      updateDraftSuccess: null,
      updateDraftFailure: null,
      saveDraftSuccess: null,
      saveDraftFailure: null,
      archiveConversationSuccess: null,
      archiveConversationRequest: null,
      archiveConversationFailure: null,
      conversationsFailure: null,
      replyConversationSuccess: null,
      replyConversationFailure: null,
      discardClickStatus: false,
    }),
  },
);

flow(messages.actions.actionUnreadCountProp, async count => {
  const { showBadge } = await import('@/native/device/push');
  await showBadge(count ?? 0);
  return undefined;
});

declare global {
  interface FeatureStates {
    messages: ReturnType<typeof messages.read>;
  }
}
