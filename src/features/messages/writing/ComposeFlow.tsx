import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { idOf } from '@/services/member/storedFile';
import { changedDraft, type DraftInEdit, newDraft } from '../drafts/drafts';
import { messageOf } from '../drafts/outgoing';
import { useTopicName } from '../letters/useTopicName';
import type { layouts } from '../screens';
import { SendBar } from '../sending/SendBar';
import { useLetter } from '../sending/useLetter';
import { messages } from '../state';
import { useReport } from '../useReport';
import { ClaimField } from './ClaimField';
import { useChoices } from './useChoices';
import { GENERAL, type KnownMatter, useSubjectMatter } from './useSubjectMatter';

interface ComposeFlowProps extends KnownMatter {
  /** The draft being edited. */
  draft?: DraftInEdit;
}

/** A new message. The member first chooses what it is about, then writes it, then sends it. */
export default function ComposeFlow({ draft, ...matter }: ComposeFlowProps) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const { navigate, pop } = useModule<typeof layouts.redesign>();
  const topicName = useTopicName();
  const choices = useChoices();
  const { written, topics, plans, people, ...choose } = useSubjectMatter(matter);
  const [isChecked, setChecked] = useState(false);
  const { send, findOut, state, isResting, mayLeave } = useLetter({
    creator: messages.actions.actionSendMessageRequest,
    toDraft: () => (draft ? changedDraft(draft, written) : newDraft(written)),
    edited: draft,
  });
  const topic = written.topic?.gnInkeTskTypeName;
  const isGeneral = topic === GENERAL;
  const isOnlyPlan = plans.length === 1 && plans[0]?.planName === written.plan;
  const isComplete = Boolean(topic && (written.plan || isGeneral));
  const hasWords = Boolean(written.message?.trim() && written.subject?.trim());

  const goOn = (page: 'claimsDisplay' | 'composeMessage') => {
    // The next page has the same message, so there's no warning about leaving.
    mayLeave();
    choose.keepChoices();
    navigate(page, { draft });
  };
  const goBack = () => {
    report('BACK_BUTTON', 'COMPOSE');
    pop();
  };
  const write = () => {
    setChecked(true);
    if (isComplete) goOn('composeMessage');
  };
  const submit = () => {
    report('SEND_BUTTON', 'COMPOSE');
    setChecked(true);
    return isComplete ? send(messageOf(written)) : undefined;
  };
  return (
    <>
      <AppHeader text={hasWords ? texts.checkMessage : texts.newMessage} hideMenu onBack={goBack} />
      <Screen
        bottom={
          hasWords ? (
            <SendBar state={state} onSend={submit} onFindOut={findOut} />
          ) : isComplete || choices.state === 'shown' ? (
            <AppButton title={texts.writeWords} onPress={write} />
          ) : null
        }
      >
        <EmergencyLine />
        <Inert isInert={isResting} style={{ gap: 15 }}>
          <PageState state={choices.state} onRetry={choices.retry}>
            <DropDownButton
              title={texts.topic}
              placeholder={texts.select}
              entries={topics.map(({ value }) => ({ value, label: topicName(value) }))}
              selected={topic}
              onSelect={({ value }) => choose.chooseTopic(value)}
              error={isChecked && !topic ? texts.topicMissing : undefined}
            />
            {isOnlyPlan ? null : (
              <DropDownButton
                title={texts.plan}
                placeholder={texts.select}
                entries={plans}
                selected={written.plan}
                onSelect={({ value }) => choose.choosePlan(value)}
                error={isChecked && !isGeneral && !written.plan ? texts.planMissing : undefined}
              />
            )}
            {isGeneral || written.plan?.includes('Dental') ? null : (
              <ClaimField
                selected={written.claimNumber}
                plan={written.plan}
                onPress={() => goOn('claimsDisplay')}
              />
            )}
            {people.length > 1 ? (
              <DropDownButton
                title={texts.member}
                placeholder={texts.select}
                entries={people}
                selected={written.member}
                onSelect={({ label }) => choose.chooseMember(label)}
              />
            ) : null}
          </PageState>
          {hasWords ? (
            <Card style={{ gap: 8 }}>
              <AppText variant="heading">{written.subject}</AppText>
              <AppText>{written.message}</AppText>
              {written.files.map(file => (
                <AppText key={idOf(file)} variant="note">
                  {file.fileName}
                </AppText>
              ))}
              <AppButton kind="link" title={texts.change} onPress={write} />
            </Card>
          ) : null}
        </Inert>
      </Screen>
    </>
  );
}
