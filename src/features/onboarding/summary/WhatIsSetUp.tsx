/*
 * Shows the contact details and communication choices of the member's account in panels that start
 * open. Contacts and consents are loaded separately, so either part can wait, fail and be retried
 * without the other. Each hands its loading state to a PageState inside its own section, which
 * keeps the section's title in place meanwhile. Missing contact details get a replacement text,
 * whereas consents that the account doesn't have are left out.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { PageState } from '@/components/page/PageState';
import { Label } from '@/components/text/Label';
import { RecordingMark } from '@/components/text/RecordingMark';
import { choicesIn, useConsentItems } from '@/features/account/parts';
import { myAccount } from '@/member/account';
import { knownContacts, writeNumber } from '@/member/account/contacts';
import { addressLines, mailingAddresses } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';

const { calls } = myAccount;
const HELD = { takesHeld: true };

/** The member's data with the plan after the account has been set up. */
export function WhatIsSetUp() {
  // The mark surrounds both parts because addresses, phone numbers and choices are personal and
  // must stay out of recordings.
  return (
    <RecordingMark as="leftOut" style={styles.sections}>
      <Contacts />
      <Consents />
    </RecordingMark>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <Card style={styles.section}>
      <CollapsiblePanel title={title} startsOpen>
        {children}
      </CollapsiblePanel>
    </Card>
  );
}

function Contacts() {
  const texts = useTexts('myAccount');
  const { contactSection } = useTexts('unBoxYourPlan');
  const { state, answer, retry } = useAnswer(myAccount, calls.getMyAccount, {}, HELD);
  // This can be undefined before there is an answer. partState receives it together with the
  // request's state to decide what the section shows.
  const contacts = knownContacts(answer?.data?.contacts);
  // Gives an empty string for a kind that the member doesn't have, which lets the rows below fall
  // back to noneYet with a plain "||".
  const contactOf = (kind: string) => contacts?.find(({ type }) => type === kind)?.value ?? '';
  // Just the first mailing address is shown, even if there are several.
  const [address] = mailingAddresses(answer?.data?.addresses);
  return (
    <Section title={contactSection}>
      <PageState state={partState(state, contacts)} onRetry={retry}>
        <Label title={texts.mailingAddress} value={address ? addressLines(address) : texts.noAddressYet} />
        <Label title={texts.email} value={contactOf('email') || texts.noneYet} />
        {(['mobile', 'home'] as const).map(kind => {
          const number = contactOf(kind);
          return <Label key={kind} title={texts[kind]} value={writeNumber(number) || texts.noneYet} />;
        })}
      </PageState>
    </Section>
  );
}

function Consents() {
  const texts = useTexts('myAccount');
  const { communicationSection } = useTexts('unBoxYourPlan');
  const { state, items = [], retry } = useConsentItems({ takesHeld: true });
  const choices = choicesIn(items);
  // A row depends on whether the account has a consent of that type, and its on or off value comes
  // from choices. A choice that is off is thus shown as off, while a consent that doesn't exist
  // has no row.
  const has = (type: string) => items.some(item => item.type === type);
  const row = (title: string, isOn: boolean) => (
    <Label key={title} title={title} value={isOn ? texts.on : texts.off} variant="bodyBold" inLine />
  );
  // The email row needs the address for its title, so it is left out when the myPlanEmail item is
  // absent or has no value.
  const address = items.find(({ type }) => type === 'myPlanEmail')?.value ?? '';
  // The partner's section stands outside the PageState and therefore checks for "shown" itself.
  // Without that check it could appear while the first section is still reporting another state.
  return (
    <>
      <Section title={communicationSection}>
        <PageState state={state} onRetry={retry} title={texts.noChoicesTitle} message={texts.noChoices}>
          {has('EOB') ? row(texts.paperless, choices.paperless) : null}
          {address ? row(fill(texts.emailTo, { address }), choices.planEmail) : null}
          {has('myPlanSms') ? row(texts.textTo, choices.planText) : null}
          {has('MOBILE') || has('HOME') || has('TCPA') ? row(texts.salesCalls, choices.calls) : null}
        </PageState>
      </Section>
      {state === 'shown' && has('ZEROZUZ') ? (
        <Section title={texts.zerozuzCommunicationTitle}>
          {row(texts.zerozuzEmail, choices.partnerEmail)}
          {row(texts.zerozuzPhone, choices.partnerPhone)}
        </Section>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ sections: { gap: 15 }, section: { paddingVertical: 0 } });
