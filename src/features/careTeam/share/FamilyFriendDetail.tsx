import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getfriendsFamily } from '@/care/careTeam';
import { getPlanKind } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useSending } from '@/components/form/useSending';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { FriendsAndFamilyMember } from '@/services/member/careTeam';
import { AccessChoice } from './AccessChoice';
import { ShareTerms } from './ShareTerms';

const { actions } = myCareTeam;

/** What a relative or a friend may do, to be changed. */
export default function FamilyFriendDetail({ data = {} }: { data?: FriendsAndFamilyMember }) {
  const texts = useTexts('careTeam');
  const { tryAgain } = useTexts('general');
  const dispatch = useDispatch();
  const { pop } = useModule();
  const plan = useSelector(getPlanKind);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const before = data.privacySettings ?? 'view';
  const [access, setAccess] = useState(before);
  const [hasTermsOpen, setTermsOpen] = useState(false);
  const { name } = getfriendsFamily(data);
  const refused = texts.notChanged.replace('[name]', name);
  const { send, findOut, state, isResting } = useSending(actions.careTeamUpdateRequest, {
    isWritten: access !== before,
    words: { sent: texts.changed.replace('[name]', name), refused, unknown: texts.changeUnknown },
    succeeded: () => {
      dispatch(actions.actionCareTeamRequest({ partyId, plan }));
      pop();
    },
  });
  const save = () =>
    send({
      friendsandfamily: {
        relatedPartyId: data.id,
        privacySetting: access,
        relationShip: data.relationship,
        role: data.role,
        delegateFirstName: data.firstName,
        delegateLastName: data.lastName,
      },
      plan,
    });
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottom={
          <>
            {state === 'refused' ? <MessageBanner level="error">{refused}</MessageBanner> : null}
            {state === 'unknown' ? (
              <MessageBanner level="warning">{texts.changeUnknown}</MessageBanner>
            ) : null}
            {state === 'unknown' ? (
              <AppButton title={tryAgain} onPress={findOut} />
            ) : (
              <AppButton
                title={texts.save}
                busy={state === 'sending'}
                disabled={access === before}
                onPress={() => setTermsOpen(true)}
              />
            )}
          </>
        }
      >
        <AppText variant="title">{name}</AppText>
        <Inert isInert={isResting}>
          <AccessChoice id={data.id} selected={access} onSelect={setAccess} />
        </Inert>
      </Screen>
      <ShareTerms isVisible={hasTermsOpen} onClose={() => setTermsOpen(false)} onAccept={() => void save()} />
    </>
  );
}
