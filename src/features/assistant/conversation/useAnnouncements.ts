import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { announce } from '@/native/speech/announce';
import { getNewestKey } from '../selectors';
import { chatBot } from '../state';
import { plainText } from './markers';
import { isOfMember } from './messages';

/** Announces the assistant's messages to screen readers, without moving the focus. */
export function useAnnouncements(isGoingOn = true) {
  const { getState } = useStore<object>();
  const newest = useSelector(getNewestKey);
  const say = useEffectEvent(() => {
    const message = chatBot.read(getState()).chatConversation.find(({ key }) => key === newest);
    const words = message?.customText ?? message?.text;
    if (isGoingOn && message && words && !isOfMember(message))
      announce(plainText(words, message.Links?.values));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: announces each new message once
  useEffect(() => say(), [newest]);
}
