/*
 * Lets the member invite a dependent, repeat the invitation or send it to another address. The
 * address comes from the field while that is open, and otherwise from the last invitation. A
 * successful sending makes the typed address the invited one and closes the field, which turns the
 * next sending into a repeat.
 */
import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { SendingNotice } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { useSending } from '@/components/form/useSending';
import { AppText } from '@/components/text/AppText';
import { shortName } from '@/format/people';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { Dependent } from '@/services/member/account';
import { fill } from '@/texts/fill';

const { actions } = myAccount;

interface InvitationProps {
  person: Dependent;
  mayInvite: boolean;
}

/** Sends a dependent a link for creating an account, or sends it again. */
export function Invitation({ person, mayInvite }: InvitationProps) {
  const texts = useTexts('myAccount');
  const { tryAgain } = useTexts('general');
  const { emailAddress = '', relPartyId } = person;
  const name = shortName(person);
  // Empty as long as nobody was invited. It starts with the plan's address and is then kept here,
  // so the card is right without loading the dependents again.
  const [invitedAt, setInvitedAt] = useState(emailAddress);
  // Without an address there is nothing to repeat, so the field is open from the start.
  const [isEditing, setEditing] = useState(!emailAddress);
  const form = useForm({ email: emailAddress });
  const checks = usePersonChecks<{ email: string }>({ email: 'email' });
  // The form also keeps an address that was typed earlier, and never sent.
  const email = isEditing ? form.values.email.trim() : invitedAt;
  const words = {
    sent: fill(texts.invited, { name }),
    refused: fill(texts.notInvited, { name }),
    unknown: fill(texts.maybeInvited, { name }),
  };
  // Depends on the invited address and not on the field: a new address for someone already invited
  // still goes out as a repeat.
  const isFirst = !invitedAt;
  const sending = useSending(
    isFirst ? actions.inviteDependentsRequest : actions.resendInviteDependentsRequest,
    {
      isWritten: isEditing && email !== invitedAt,
      words,
      succeeded: () => {
        setInvitedAt(email);
        setEditing(false);
      },
    },
  );
  // Stands below the hooks, because React needs them called in the same order at each rendering.
  if (!mayInvite) return <AppText variant="note">{invitedAt || fill(texts.notInvitedYet, { name })}</AppText>;

  const send = () => {
    // A closed field isn't checked, since it may hold a typed address that was never sent, while
    // the one being sent is the invited one.
    if (!isEditing || form.check(checks))
      void sending.send({ userPartyId: String(relPartyId), userEmail: email });
  };
  // Names the address only when the field is closed. While it is open, the address can be read
  // there.
  const title = isFirst || isEditing ? texts.sendInvite : fill(texts.sendInviteAgain, { address: email });
  return (
    <>
      {sending.state === 'sent' && !isEditing ? (
        <MessageBanner level="success">{words.sent}</MessageBanner>
      ) : null}
      <SendingNotice state={sending.state} words={words} />
      {isEditing ? (
        <PersonField
          kind="email"
          {...form.field('email')}
          label={fill(texts.email1, { name })}
          hint={fill(texts.inviteNote, { name })}
          autoComplete="off"
          editable={!sending.isResting}
          onSubmitEditing={send}
        />
      ) : null}
      {sending.state === 'unknown' ? (
        <AppButton title={tryAgain} onPress={sending.findOut} />
      ) : (
        <AppButton
          kind={isFirst ? 'main' : 'outlined'}
          title={title}
          disabled={!email}
          busy={sending.state === 'sending'}
          onPress={send}
        />
      )}
      {isEditing || sending.isResting ? null : (
        <AppButton kind="smallLink" title={texts.otherAddress} onPress={() => setEditing(true)} />
      )}
    </>
  );
}
