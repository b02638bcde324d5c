import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import type { FormCheck } from '@/components/form/checkForm';
import { PersonField } from '@/components/form/person/PersonField';
import { useForm } from '@/components/form/useForm';
import { useIsHere } from '@/components/form/useIsHere';
import { useUnsent } from '@/components/form/useUnsent';
import { ValidationRules } from '@/components/form/ValidationRules';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { registration } from '@/features/registration/state';
import { fullName } from '@/format/people';
import { getDelegations } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { Delegation } from '@/services/member/session';
import { login } from '@/session/login';
import { ask } from '@/slices/flowMiddleware';
import { useOutcome } from '@/slices/useOutcome';
import { fill } from '@/texts/fill';

/** For this code, the back end's own text is shown. */
const REFUSED = '507';

type Values = Record<'memberId' | 'memberFname' | 'memberLname' | 'memberEmail', string>;
type Check = Omit<FormCheck<Values>, 'message'>;

const FILLED: Check[] = [
  { fails: ({ memberId }) => !memberId.trim(), fields: ['memberId'] },
  { fails: ({ memberFname }) => !memberFname.trim(), fields: ['memberFname'] },
  { fails: ({ memberLname }) => !memberLname.trim(), fields: ['memberLname'] },
];
const EMAIL: Check = {
  fails: ({ memberEmail }) => !ValidationRules.EMAIL.validateFormat(memberEmail),
  fields: ['memberEmail'],
};

interface InvitingMemberInformationProps {
  invitation: Delegation;
  /** The invitations that have already been accepted. */
  accepted: readonly string[];
}

/** Connects a caregiver to the member who invited them. For this, the caregiver must know the member's number. */
export default function InvitingMemberInformation(props: InvitingMemberInformationProps) {
  const { invitation, accepted } = props;
  const { firstName = '', lastName = '', emailAddress = '', partyId, principalRole } = invitation;
  const texts = useTexts('registration');
  const { pop } = useModule();
  const store = useStore<object>();
  const isHere = useIsHere();
  const ownPartyId = useSelector(
    (root: object) => login.read(root).userInterstitialSuccess?.partyInfo?.partyId,
  );
  const isReloading = useSelector((root: object) => login.read(root).userContractFetching);
  const [fault, setFault] = useState('');
  const form = useForm<Values>({
    memberId: '',
    memberFname: firstName,
    memberLname: lastName,
    memberEmail: emailAddress,
  });

  // All other fields are prefilled.
  const mayLeave = useUnsent(form.values.memberId ? 'written' : 'nothing');

  // Returns to the list, which is loaded again and now includes this person.
  const close = () => {
    mayLeave();
    pop({ accepted: [...accepted, partyId] });
  };
  const reload = useOutcome(login.actions.sendUserContractRequest, { succeeded: close, failed: close });
  const link = useOutcome(registration.actions.linkMemberToDelegateRequest, {
    succeeded: () => reload(),
    failed: async failure => {
      const { responseCode, responseDescription } = failure ?? {};
      if (responseCode === REFUSED && responseDescription) return setFault(responseDescription);
      // The answer may have been lost, so this checks whether they are connected.
      const { ended } = await ask(store, login.actions.sendUserContractRequest());
      if (!isHere.current) return;
      const isTied = getDelegations(store.getState()).some(
        person => person.partyId === partyId && !person.pendingInvitation,
      );
      if (ended === 'succeeded' && isTied) close();
      else setFault(texts.linkFailed);
    },
  });

  // Guardians may have no email address.
  const needsEmail = principalRole !== 'GRDN';
  const accept = () => {
    const { memberId, memberFname, memberLname, memberEmail } = form.values;
    const checks = needsEmail ? [...FILLED, EMAIL] : FILLED;
    const isRight = form.check(
      checks.map(check => ({ ...check, message: texts.enterAllInfo })),
      { every: true },
    );
    if (!isRight) return;
    return link({
      appId: 'digital',
      source: 'interstitial',
      delegatePartyId: ownPartyId,
      invitingMemberEmailAddress: memberEmail,
      invitingMemberFirstName: memberFname,
      invitingMemberLastName: memberLname,
      invitingMemberNumber: memberId,
      invitingMemberPartyId: partyId,
    });
  };
  const { pressOnce, isBusy } = usePress(accept, { isBusy: isReloading });
  return (
    <Screen
      headerless
      tellsPlan
      bottom={
        <>
          <AppButton title={texts.accept} busy={isBusy} onPress={pressOnce} />
          <AppButton kind="outlined" title={texts.notNow} disabled={isBusy} onPress={() => pop()} />
        </>
      }
    >
      <AppText variant="title">{texts.invitationTitle}</AppText>
      <AppText variant="lead">{fill(texts.invitationLead, { name: fullName(invitation) })}</AppText>
      {fault ? <MessageBanner level="error">{fault}</MessageBanner> : null}
      <PersonField
        kind="memberId"
        label={texts.memberNumber}
        hint={texts.memberNumberHint}
        {...form.field('memberId')}
        onSubmitEditing={pressOnce}
      />
      <PersonField
        kind="firstName"
        autoComplete="off"
        {...form.field('memberFname')}
        onSubmitEditing={pressOnce}
      />
      <PersonField
        kind="lastName"
        autoComplete="off"
        {...form.field('memberLname')}
        onSubmitEditing={pressOnce}
      />
      <PersonField
        kind="email"
        autoComplete="off"
        {...form.field('memberEmail')}
        onSubmitEditing={pressOnce}
      />
    </Screen>
  );
}
