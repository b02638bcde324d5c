import { useState } from 'react';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { myAccount } from '@/member/account';
import { getCommunicationPref } from '@/member/account/preferences';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { ConsentForm } from './ConsentForm';

const HELD = { takesHeld: true };

/** How the plan may reach the member: what they agreed to, and how to change it. */
export default function CommunicationPreference() {
  const texts = useTexts('myAccount');
  const { calls } = myAccount;
  const answers = [
    useAnswer(myAccount, calls.getPreferencesInfo, {}, HELD),
    useAnswer(myAccount, calls.getOptIn, {}, HELD),
    useAnswer(myAccount, calls.getEmail, {}, HELD),
    useAnswer(myAccount, calls.getPhone, {}, HELD),
  ];
  const items = useSelector(getCommunicationPref);
  /** How often the member has saved, and which number the plan may still call against their wish. */
  const [saved, setSaved] = useState({ times: 0, stillCalled: '' });
  const unanswered = answers.filter(({ state }) => state !== 'shown');
  const state =
    unanswered.find(answer => answer.state !== 'loading')?.state ?? unanswered[0]?.state ?? 'shown';
  const shown = listState(state, items);

  if (shown !== 'shown' || !items)
    return (
      <Screen>
        <PageState
          state={shown}
          onRetry={() => Promise.all(unanswered.map(({ retry }) => retry()))}
          title={texts.noChoicesTitle}
          message={texts.noChoices}
        />
      </Screen>
    );
  const notice = saved.stillCalled ? (
    <MessageBanner level="error">
      {fill(texts.stillCalled, { number: formatPhoneNumber(saved.stillCalled) ?? saved.stillCalled })}
    </MessageBanner>
  ) : saved.times ? (
    <MessageBanner level="success">{texts.choicesSaved}</MessageBanner>
  ) : null;
  return (
    <ConsentForm
      key={saved.times}
      items={items}
      notice={notice}
      onSaved={(stillCalled = '') => setSaved(({ times }) => ({ times: times + 1, stillCalled }))}
    />
  );
}
