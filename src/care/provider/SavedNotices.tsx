import { useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ProviderFacts } from '../selectors';

type End = 'added' | 'removed' | 'failed';

/** What became of the last changes to the care team: the name last added, the one last removed, and a failure. */
export function useSavedNotices() {
  const [names, setNames] = useState<Readonly<Partial<Record<End, string>>>>({});
  const askForFeedback = useFeedbackQuestion('careTeamAdd');
  return {
    names,
    close: (end: End) => setNames(({ [end]: _closed, ...others }) => others),
    tell: ({ displayName = '' }: ProviderFacts, end: End) => {
      setNames(({ failed: _older, ...others }) => ({ ...others, [end]: displayName }));
      if (end === 'added') void askForFeedback();
    },
  };
}

/** Stands where it is seen, however far the list is scrolled. */
export function SavedNotices({ names, close }: Pick<ReturnType<typeof useSavedNotices>, 'names' | 'close'>) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const phrases = { added: texts.careTeamAdded, removed: texts.careTeamRemoved };
  return (
    <>
      {(['added', 'removed'] as const).map(end =>
        names[end] === undefined ? null : (
          <MessageBanner
            key={end}
            level="success"
            link={{ title: texts.careTeamLink, onPress: () => navigate('myCareTeam') }}
            onClose={() => close(end)}
          >
            {`${texts.careTeamLead} ${names[end]} ${phrases[end]} ${texts.careTeamNote}`}
          </MessageBanner>
        ),
      )}
      {names.failed === undefined ? null : (
        <MessageBanner level="error" onClose={() => close('failed')}>
          {texts.addCareteamError}
        </MessageBanner>
      )}
    </>
  );
}
