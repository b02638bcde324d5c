import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { FriendRow } from '../share/FriendRow';
import { MOST_FRIENDS, MostFriends } from '../share/MostFriends';
import type { useTeamChanges } from './useTeamChanges';

interface FriendsProps {
  friends: readonly FriendsAndFamilyMember[];
  state: Answered<unknown>['state'];
  onRetry: () => void;
  changes: ReturnType<typeof useTeamChanges>;
}

/** The people who can see the member's plan, or have been invited to. */
export function Friends({ friends, state, onRetry, changes }: FriendsProps) {
  const texts = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const invite = { title: texts.addAFriendsAndLovedOnes, onPress: () => navigate('invitetoCareTeam') };
  return (
    <>
      <SectionHeading
        title={texts.familyOrFriend}
        link={changes.mayInvite && friends.length < MOST_FRIENDS ? invite : undefined}
      />
      {changes.mayInvite ? <MostFriends count={friends.length} /> : null}
      <PageState state={state} onRetry={onRetry}>
        <RowCard>
          {friends.map(friend => {
            const remove = changes.removeFriend(friend);
            const change = () => navigate('familyFriendDetail', { data: friend });
            return (
              <FriendRow
                key={friend.id ?? friend.email}
                friend={friend}
                onInviteAgain={changes.inviteAgain(friend)}
                actions={[
                  remove && { title: texts.change, onPress: change },
                  remove && { title: texts.remove, onPress: remove },
                ]}
              />
            );
          })}
          {friends.length ? null : (
            <AppText variant="note" style={{ paddingVertical: 15 }}>
              {texts.noFriends}
            </AppText>
          )}
        </RowCard>
      </PageState>
    </>
  );
}
