import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';

interface Removal {
  /** Tells the entries of the page apart. */
  key: string;
  name: string;
  /** What it means for the member. */
  message: string;
  request: UnknownAction;
  succeeded?: () => void;
}

/** Asks first, takes somebody off the page at once, and brings them back when that was refused. */
export function useRemoval() {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { cancel } = useTexts('general');
  const [gone, setGone] = useState<readonly string[]>([]);

  const send = async ({ key, name, request, succeeded }: Removal) => {
    setGone(others => [...others, key]);
    const outcome = await ask(store, request);
    if (outcome.ended === 'succeeded') succeeded?.();
    if (outcome.ended === 'succeeded' || outcome.ended === 'void') return;
    setGone(others => others.filter(other => other !== key));
    const message = outcome.ended === 'refused' ? texts.notAllowed : texts.notRemoved;
    showAlert({ message: message.replace('[name]', name) });
  };
  const remove = (removal: Removal) =>
    showAlert({
      title: texts.areYouSureRemove.replace('[name]', removal.name),
      message: removal.message,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.remove, onPress: () => void send(removal) },
      ],
    });
  return { remove, isHere: (key: string) => !gone.includes(key) };
}
