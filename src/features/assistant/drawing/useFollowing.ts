import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type ChatMessage, isOfMember } from '../conversation/messages';

/** For so long an answer may still grow, in milliseconds: its code and its pictures come after its words. */
const GROWS = 2000;
const ABOVE = 10;

/**
 * Shows what is new: the member's last words and as much as fits of the answer, from its beginning. Whoever reads
 * further up stays there until they say something themselves.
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
    // The list stops at its last message, and leaves out what stands below it.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new message is followed
  useEffect(() => follow(), [messages[0]?.key]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    isAway.current = contentSize.height - contentOffset.y > 2 * layoutMeasurement.height;
  };
  /** A keyboard leaves a few lines: those that are new. */
  const onLayout = () => {
    if (!isAway.current) showFromNow();
  };
  return { ref: list, onScroll, onLayout, onContentSizeChange: () => void show() };
}
