import { StyleSheet } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { UserList } from '@/components/form/UserList';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { FriendRow } from './FriendRow';
import { ProviderRow } from './ProviderRow';
import { useCareTeam } from './useCareTeam';
import { keyOf, useTeamChanges } from './useTeamChanges';

const MOST_FRIENDS = 7;

/** Who looks after the member: their doctor first, then other doctors and places, then family and friends. */
export default function MyCareTeam() {
  const texts = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const team = useCareTeam();
  const changes = useTeamChanges(team.isOwn);
  const physicians = team.physicians.filter(({ relatedPartyId = '' }) => changes.isHere(relatedPartyId));
  const providers = team.providers.filter(provider => changes.isHere(keyOf(provider)));
  const friends = team.friends.filter(({ id = '' }) => changes.isHere(id));
  const findCare = () => NavigationService.navigate('findCare');
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen>
        <UserList
          people={team.people}
          selected={team.position}
          onSelect={(_person, position) => team.setPosition(position)}
        />
        <PageState state={team.state} onRetry={team.retry}>
          <SectionHeading title={texts.physicianTitle} />
          <RowCard>
            {physicians.map(physician => (
              <ProviderRow
                key={physician.relatedPartyId ?? keyOf(physician)}
                provider={physician}
                onRemove={changes.removePhysician(physician)}
              />
            ))}
            {physicians.length ? null : <Nobody text={texts.noPhysician} />}
          </RowCard>
          <SectionHeading
            title={texts.providerTitle}
            link={
              team.isOwn && changes.mayManagePlaces
                ? { title: texts.addToCareTeam, onPress: findCare }
                : undefined
            }
          />
          <RowCard>
            {providers.map(provider => (
              <ProviderRow
                key={keyOf(provider)}
                provider={provider}
                onRemove={changes.removeProvider(provider)}
              />
            ))}
            {providers.length ? null : <Nobody text={texts.noDoctorsData} />}
          </RowCard>
          <SectionHeading
            title={texts.familyOrFriend}
            link={
              team.isOwn && changes.mayInvite && friends.length < MOST_FRIENDS
                ? { title: texts.addAFriendsAndLovedOnes, onPress: () => navigate('invitetoCareTeam') }
                : undefined
            }
          />
          <RowCard>
            {friends.map(friend => (
              <FriendRow
                key={friend.id ?? friend.email}
                friend={friend}
                onRemove={changes.removeFriend(friend)}
                onChange={
                  changes.removeFriend(friend) && (() => navigate('familyFriendDetail', { data: friend }))
                }
                onInviteAgain={changes.inviteAgain(friend)}
              />
            ))}
            {friends.length ? null : <Nobody text={texts.noFriends} />}
          </RowCard>
        </PageState>
      </Screen>
    </>
  );
}

const Nobody = ({ text }: { text: string }) => (
  <AppText variant="note" style={styles.nobody}>
    {text}
  </AppText>
);

const styles = StyleSheet.create({ nobody: { paddingVertical: 15 } });
