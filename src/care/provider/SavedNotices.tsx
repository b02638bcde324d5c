/*
 * Keeps the outcome of the last care team change and shows it as a banner. A page calls tell when
 * a change ends, and passes last and close on to SavedNotices, which shows nothing until then or
 * after closing.
 */
import { useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ProviderFacts } from '../selectors';
import { type SaveEnd, useUnsavedWords } from './useSaveProvider';

/** The outcome of the latest change to the care team. It replaces older ones. */
export function useSavedNotices() {
  const [last, setLast] = useState<{ name: string; end: SaveEnd }>();
  const askForFeedback = useFeedbackQuestion('careTeamAdd');
  return {
    last,
    close: () => setLast(undefined),
    // The name is stored with the outcome, so the banner doesn't depend on the provider still
    // being in a list.
    tell: ({ displayName = '' }: ProviderFacts, end: SaveEnd) => {
      setLast({ name: displayName, end });
      // Only an addition asks for feedback, and the banner doesn't wait for it.
      if (end === 'added') void askForFeedback();
    },
  };
}

interface SavedNoticesProps extends Pick<ReturnType<typeof useSavedNotices>, 'last' | 'close'> {
  /** Opens the care team, for pages in another module. */
  onTeam?: () => void;
}

/** Stays visible however far the list is scrolled. */
export function SavedNotices({ last, close, onTeam }: SavedNoticesProps) {
  const texts = useTexts('providerSearch');
  const words = useUnsavedWords();
  const { navigate } = useModule<CareScreens>();
  if (!last) return null;
  const link = { title: texts.careTeamLink, onPress: onTeam ?? (() => navigate('myCareTeam')) };
  // Outcomes other than added and removed take their text from useUnsavedWords. An unknown one is
  // a warning that links to the care team, where the member can look; the rest are errors without
  // a link.
  if (last.end !== 'added' && last.end !== 'removed') {
    const isUnknown = last.end === 'unknown';
    return (
      <MessageBanner
        level={isUnknown ? 'warning' : 'error'}
        link={isUnknown ? link : undefined}
        onClose={close}
      >
        {words[last.end]}
      </MessageBanner>
    );
  }
  // The sentence is joined from lead, name, phrase and note, in that order.
  const phrase = last.end === 'added' ? texts.careTeamAdded : texts.careTeamRemoved;
  return (
    <MessageBanner level="success" link={link} onClose={close}>
      {`${texts.careTeamLead} ${last.name} ${phrase} ${texts.careTeamNote}`}
    </MessageBanner>
  );
}
