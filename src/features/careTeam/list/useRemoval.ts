import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import type { CareTeam } from '@/care/endOfChange';
import { myCareTeam } from '@/care/state';
import { useTeamChange } from '@/care/useTeamChange';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';

const getTeam = (root: object) => myCareTeam.read(root).careTeamSuccess;
const RUNNING = 'running';

export const keyOf = ({ providerKey, providerAddressKey, displayName }: CareTeamProvider) =>
  [providerKey ?? displayName, providerAddressKey].join(' ');

const keysIn = ({ primaryCarePhysician, providers, friendsAndFamily }: CareTeam = {}) => [
  primaryCarePhysician?.map(({ relatedPartyId }) => relatedPartyId),
  providers?.map(keyOf),
  friendsAndFamily?.map(({ id }) => id),
];

/** Checks only the list that contained the entry. Undefined if that list is missing now. */
function isGone(key: string, before: CareTeam | undefined, now: CareTeam) {
  const list = keysIn(before).findIndex(keys => keys?.includes(key));
  const keys = keysIn(now)[list];
  return keys && !keys.includes(key);
}

interface Removal {
  /** Identifies the entry on the page. */
  key: string;
  name: string;
  /** The consequences for the member. */
  message: string;
  /** Shown after the change, if it isn't that somebody is off the team. */
  done?: string;
  request: UnknownAction;
  /** The name for the event. */
  event: string;
  succeeded?: () => void;
}

/** Asks for confirmation, then hides the entry immediately. It reappears if the change is refused. */
export function useRemoval(tell: (message: string) => void) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { cancel, changeNotKnown } = useTexts('general');
  const team = useSelector(getTeam);
  /**
   * The hidden entries, with the team that they were removed from. Once a newer team has loaded, that decides who is
   * shown.
   */
  const [gone, setGone] = useState<Readonly<Record<string, unknown>>>({});

  const { change } = useTeamChange();

  const send = async ({ key, name, done, request, event, succeeded }: Removal) => {
    sendEvent('care team scenario', event, 'deleting');
    setGone(others => ({ ...others, [key]: RUNNING }));
    const before = team?.data;
    const isDone = await change({
      request,
      isDone: now => isGone(key, before, now),
      words: {
        done: done ?? fill(texts.removed, { name }),
        refused: fill(texts.notAllowed, { name }),
        failed: fill(texts.notRemoved, { name }),
        unknown: changeNotKnown,
      },
      tell,
    });
    setGone(others => ({ ...others, [key]: isDone ? getTeam(store.getState()) : undefined }));
    if (isDone) succeeded?.();
  };
  const remove = (removal: Removal) =>
    showAlert({
      title: fill(texts.areYouSureRemove, { name: removal.name }),
      message: removal.message,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.remove, onPress: () => void send(removal) },
      ],
    });
  const isHere = (key: string) => gone[key] === undefined || (gone[key] !== RUNNING && gone[key] !== team);
  return { remove, isHere };
}
