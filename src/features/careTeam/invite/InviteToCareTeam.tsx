import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getDelegateCount, getFamilyAndFriends, mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { SendingBar } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { type Access, AccessChoice, MOST_EDITORS } from '../share/AccessChoice';
import { PersonFields } from '../share/PersonFields';
import { personOf } from '../share/person';
import { RELATIONS, useInvitationChecks } from '../share/useInvitationChecks';
import { useShareTerms } from '../share/useShareTerms';
import { useSharing, useWhose } from '../share/useSharing';
import { useSharingEvent } from '../share/useSharingEvent';

const EVENTS = { view: 'VIEW ACCESS', edit: 'VIEW EDIT ACCESS' };

/** Invites a relative or friend to help with the plan, and sets what they may do. */
export default function InviteToCareTeam() {
  const texts = useTexts('careTeam');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const count = useSharingEvent();
  const { state: rights, retry } = useAnswer(
    myCareTeam,
    myCareTeam.calls.getCareTeamInit,
    {},
    { takesHeld: true },
  );
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  // Members who follow a link here haven't loaded the team yet.
  useAnswer(myCareTeam, myCareTeam.calls.getMyCareTeam, useWhose(), { takesHeld: true });
  const friends = useSelector(getFamilyAndFriends);
  const isFull = useSelector(getDelegateCount) >= MOST_EDITORS;
  const form = useForm(personOf(RELATIONS));
  const checks = useInvitationChecks();
  const { values, check } = form;
  // Not kept like the form: nobody else may get a right that the member has only looked at.
  const [access, setAccess] = useKeptState<Access>('access', 'view');
  const sharing = useSharing({
    name: `${values.firstName} ${values.lastName}`,
    isWritten: Object.values(values).some(Boolean),
    succeeded: () => {
      pop();
      showAlert({ message: sharing.words.sent });
    },
  });

  const { shareOnTerms, terms } = useShareTerms(
    () => void sharing.send({ ...values, privacySetting: access }),
  );
  const review = () => {
    count(`${EVENTS[access]} INVITE`);
    if (check(checks, { every: true })) shareOnTerms();
  };
  const choose = (next: Access) => {
    count(EVENTS[next]);
    setAccess(next);
  };
  const leave = () => {
    count(`${EVENTS[access]} CANCEL`);
    pop();
  };
  const bottom = (
    <>
      <SendingBar {...sharing} title={texts.invite} onPress={review} onFindOut={sharing.findOut} />
      <AppButton kind="outlined" title={cancel} disabled={sharing.state === 'sending'} onPress={leave} />
    </>
  );
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen bottom={mayInvite ? bottom : undefined}>
        <PageState state={rights === 'shown' && !mayInvite ? 'refused' : rights} onRetry={retry}>
          <AppText variant="title">{texts.inviteCareTeam}</AppText>
          {isFull ? <MessageBanner>{texts.inviteMemberMsg}</MessageBanner> : null}
          <Inert isInert={sharing.isResting} style={styles.form}>
            <PersonFields
              form={form}
              relations={RELATIONS}
              onRelation={relation => count(`RELATIONSHIP TYPE ${relation}`)}
            />
            <AccessChoice
              title={texts.access}
              selected={access}
              onSelect={choose}
              friends={friends}
              onRefused={() => count(`${EVENTS[access]} INVITE MEMBER OK`)}
            />
          </Inert>
        </PageState>
      </Screen>
      {terms}
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 15 } });
