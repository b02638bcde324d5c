import { useState } from 'react';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { ConsentForm } from './ConsentForm';
import { SavedNotice } from './SavedNotice';
import { useConsentItems } from './useConsentItems';

/** The ways in which the plan may contact the member, with the consents for them. */
export default function CommunicationPreference() {
  const texts = useTexts('myAccount');
  const { state, items, retry } = useConsentItems({ takesHeld: true });
  /** How often the member has saved, and the numbers that the plan may still call although the member opted out. */
  const [saved, setSaved] = useState({ times: 0, stillCalled: '' });

  if (state !== 'shown' || !items)
    return (
      <Screen>
        <PageState state={state} onRetry={retry} title={texts.noChoicesTitle} message={texts.noChoices} />
      </Screen>
    );
  return (
    <ConsentForm
      key={saved.times}
      items={items}
      notice={saved.times ? <SavedNotice stillCalled={saved.stillCalled} /> : null}
      onSaved={(stillCalled = '') => setSaved(({ times }) => ({ times: times + 1, stillCalled }))}
    />
  );
}
