/*
 * Gives the form for a new message its topics and the one that counts as chosen. On mount it
 * requests the topics through the store, and the entries come from the state read back from there.
 * A choice is saved in the store as a name and a code, and the name is read again as the chosen
 * topic. If the request fails while the member is still here, the page is popped and an alert
 * appears.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { MessageTopic } from '@/services/member/compose';
import { ask } from '@/slices/flowMiddleware';
import { useTopicName } from '../../letters/useTopicName';
import { getTaxStatementsTopic } from '../../selectors';
import { messages } from '../../state';
import { readLeftTopic } from './leftTopic';

const { actions } = messages;

export interface KnownTopic {
  topicKey?: string;
  /** The message asks for a tax form. */
  taxStatementsScenario?: boolean | string;
  /** The topic for this, if the caller has it. */
  taxTopic?: MessageTopic;
}

/** The topics of a new message. Without any, no message can be written, so the page closes and says so. */
export function useMailTopics({ topicKey, taxStatementsScenario, taxTopic }: KnownTopic) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { pop } = useModule();
  const isHere = useIsHere();
  const topicName = useTopicName();
  const { messageTopicsSuccess, saveTopicName, deepLinkInfo } = useSelector(messages.read);
  const topics = messageTopicsSuccess?.topics ?? [];
  // `useLinkedPage` stores an empty string when there is no link to follow, so the tag is read
  // only from a truthy value.
  const tag = deepLinkInfo ? deepLinkInfo.tag : undefined;

  const save = (topic?: MessageTopic) => {
    store.dispatch(actions.actionSaveTopicName(topic?.gnInkeTskTypeName ?? ''));
    store.dispatch(actions.actionSaveTopicCode(topic?.gnInkeBusinessId ?? ''));
  };
  const [leftTopic, setLeftTopic] = useState('');
  // Reads the store at the time of the call, because the `saveTopicName` of the render may be
  // older than the awaited answer.
  const chooseTaxForm = () => {
    const root = store.getState();
    const topic = taxTopic ?? getTaxStatementsTopic(root);
    // The member may have chosen another topic before going to the files.
    if (topic?.gnInkeTskTypeName && topic.gnInkeBusinessId && !messages.read(root).saveTopicName) save(topic);
  };
  const load = useEffectEvent(async () => {
    if (!topicKey) void readLeftTopic().then(setLeftTopic);
    store.dispatch(actions.actionGetCaseIdRequest());
    const { ended } = await ask(store, actions.actionMessageTopicsRequest({}));
    if (ended === 'succeeded' && taxStatementsScenario) chooseTaxForm();
    // The member may have gone back during the wait, and `pop` would then close a different page.
    if (ended === 'void' || ended === 'succeeded' || !isHere.current) return;
    pop();
    showAlert({
      title: texts.MessageTopicErrorTitle,
      message: texts.MessageTopicErrorDiscription,
      buttons: [{ title: texts.MessageTopicErrorButton }],
    });
  });
  useEffect(() => void load(), []);

  // The first non-empty source wins. With nothing saved, no tag and the `topicKey` 'Claim Status',
  // the result is 'Claim Status', whatever was left on the device.
  const chosen = saveTopicName || tag || topicKey || leftTopic;
  return {
    entries: (tag ? [tag] : topics.map(({ gnInkeTskTypeName }) => gnInkeTskTypeName)).map(value => ({
      label: topicName(value),
      value,
    })),
    topic: chosen,
    topicId: topics.find(({ gnInkeTskTypeName }) => gnInkeTskTypeName === chosen)?.gnInkeBusinessId ?? '',
    // A name that is not among the loaded topics clears both the saved name and the code.
    choose: (name: string) => save(topics.find(({ gnInkeTskTypeName }) => gnInkeTskTypeName === name)),
  };
}
