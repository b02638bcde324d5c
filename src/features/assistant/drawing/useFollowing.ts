import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type ChatMessage, isOfMember } from '../conversation/messages';

/** In milliseconds, how long an answer may still grow, because its template and pictures load after its text. */
const GROWS = 2000;
const ABOVE = 10;

/**
 * Scrolls to new messages: the member's last one, and as much of the answer as fits. Members who have scrolled up stay
 * where they are until they write something.
 */
export function useFollowing(messages: readonly ChatMessage[]) {
  const list = useRef<FlashListRef<ChatMessage>>(null);
  const followsUntil = useRef(0);
  const isAway = useRef(false);
  const own = messages.findIndex(isOfMember);
  const ownKey = messages[own]?.key;
  const answered = useRef(ownKey);

  const show = async () => {
    if (own < 0 || Date.now() > followsUntil.current) return;
    const index = messages.length - 1 - own;
    await list.current?.scrollToIndex({ index, animated: false, viewPosition: 0, viewOffset: -ABOVE });
    // The list doesn't scroll beyond its last message, so this includes what is below it.
    const top = list.current?.getLayout(index)?.y;
    if (top === undefined) return;
    const offset = top + (list.current?.getFirstItemOffset() ?? 0) - ABOVE;
    list.current?.scrollToOffset({ offset, animated: false });
  };
  const showFromNow = () => {
    followsUntil.current = Date.now() + GROWS;
    void show();
  };
  const follow = useEffectEvent(() => {
    const hasSpoken = answered.current !== ownKey;
    answered.current = ownKey;
    if (!isAway.current || hasSpoken) showFromNow();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows each new message
  useEffect(() => follow(), [messages[0]?.key]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    isAway.current = contentSize.height - contentOffset.y > 2 * layoutMeasurement.height;
  };
  /** When a keyboard leaves only a few lines, these should be the newest. */
  const onLayout = () => {
    if (!isAway.current) showFromNow();
  };
  return { ref: list, onScroll, onLayout, onContentSizeChange: () => void show() };
}
