import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getfriendsFamily, mayEdit } from '@/care/careTeam';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import type { layouts } from '../screens';
import { FriendRow } from '../share/FriendRow';
import { MOST_FRIENDS, MostFriends } from '../share/MostFriends';
import { useInviteAgain } from '../share/useInviteAgain';
import { useNews } from '../share/useNews';
import { useWhose } from '../share/useSharing';
import { useCaregivers } from './useCaregivers';

interface CaregiverLandingProps {
  /** The caregiver who has just been removed on the previous page. */
  deleteCareGiverBanner?: { name: string; wasOnlyInvited?: boolean };
}

/** The member's caregivers, with buttons for inviting and changing them. */
export default function CaregiverLanding({ deleteCareGiverBanner: removed }: CaregiverLandingProps) {
  const texts = useTexts('myAccount');
  const { changeNotKnown } = useTexts('general');
  const { removeInvitation } = useTexts('careTeam');
  /** The messages for an invitation that was sent again. */
  const words = {
    success: texts.invitationSent,
    error: texts.defaultErrorMessage,
    warning: changeNotKnown,
  };
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.digital>();
  const { state, retry, caregivers } = useCaregivers();
  const whose = useWhose();
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const mayChange = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const isNew = useNews(removed);
  const [isRemovalTold, setRemovalTold] = useState(!isNew);
  /** The caregiver whose invitation was sent again, and whether that worked. */
  const [resent, setResent] = useState<{ id?: string; level: 'success' | 'error' | 'warning' }>();
  const inviteAgain = useInviteAgain(({ id }, end) => {
    setResent({ id, level: end === 'succeeded' ? 'success' : end === 'unknown' ? 'warning' : 'error' });
    if (end === 'succeeded') dispatch(myCareTeam.actions.friendsAndFamilyRequest(whose));
  });
  return (
    <>
      <AppHeader text={texts.caregiverSubHeader} />
      <Screen
        bottom={
          state === 'shown' && mayInvite && caregivers.length < MOST_FRIENDS ? (
            <AppButton title={texts.addCaregiver} onPress={() => navigate('addCaregiver')} />
          ) : undefined
        }
      >
        <AppText variant="lead">{texts.caregiverLandingDescription}</AppText>
        {removed && !isRemovalTold ? (
          <MessageBanner level="success" onClose={() => setRemovalTold(true)}>
            {removed.wasOnlyInvited ? removeInvitation : fill(texts.caregiverRemoved, { name: removed.name })}
          </MessageBanner>
        ) : null}
        <RightsMissing />
        <MostFriends count={caregivers.length} />
        <PageState state={listState(state, caregivers)} title={texts.noCaregivers} onRetry={retry}>
          <RowCard>
            {caregivers.map(caregiver => (
              <FriendRow
                key={caregiver.id ?? caregiver.email}
                friend={caregiver}
                onInviteAgain={inviteAgain(caregiver)}
                actions={[
                  mayChange && caregiver.id
                    ? {
                        title: texts.changeCaregiver,
                        onPress: () => navigate('addCaregiver', { data: caregiver }),
                      }
                    : undefined,
                ]}
                notice={
                  resent?.id && resent.id === caregiver.id ? (
                    <MessageBanner level={resent.level} onClose={() => setResent(undefined)}>
                      {fill(words[resent.level], { name: getfriendsFamily(caregiver).name })}
                    </MessageBanner>
                  ) : null
                }
              />
            ))}
          </RowCard>
        </PageState>
      </Screen>
    </>
  );
}
