import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { announce } from '@/native/speech/announce';
import { getNewestKey } from '../selectors';
import { chatBot } from '../state';
import { plainText } from './markers';
import { isOfMember } from './messages';

/** Whoever listens to the page hears what the assistant says, while the focus stays where it is. */
export function useAnnouncements(isGoingOn = true) {
  const { getState } = useStore<object>();
  const newest = useSelector(getNewestKey);
  const say = useEffectEvent(() => {
    const message = chatBot.read(getState()).chatConversation.find(({ key }) => key === newest);
    const words = message?.customText ?? message?.text;
    if (isGoingOn && message && words && !isOfMember(message))
      announce(plainText(words, message.Links?.values));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new message is said once
  useEffect(() => say(), [newest]);
}
