import { useState } from 'react';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { UserList } from '@/components/form/UserList';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { NOTIFICATION_TYPES, Notification } from '../share/Notification';
import { useNews } from '../share/useNews';
import { Friends } from './Friends';
import { useGeneration } from './generations';
import { Help } from './Help';
import { NotLoaded } from './NotLoaded';
import { type PhysicianChange, PhysicianChanged } from './PhysicianChanged';
import { Physicians } from './Physicians';
import { PlanningCenter } from './PlanningCenter';
import { SavedProviders } from './SavedProviders';
import { useCareTeam } from './useCareTeam';
import { useTeamChanges } from './useTeamChanges';

interface MyCareTeamProps extends PhysicianChange {
  /** The result of an action on the previous page. */
  told?: { text: string };
  /** The link leads to the people who can see the member's plan. */
  goToPrivacy?: boolean;
}

/** The member's care team: their own doctor first, then other doctors and places, then family and friends. */
export default function MyCareTeam({ told: news, goToPrivacy, ...change }: MyCareTeamProps) {
  const { takesTurns, leadsOn } = useGeneration();
  const isNew = useNews(news ?? (change.addHmoSuccessFromPcp ? JSON.stringify(change) : undefined));
  const [told, tell] = useState((isNew && news?.text) || '');
  const team = useCareTeam();
  const changes = useTeamChanges(team.isOwn, tell);
  const { physicians, doctors, places, friends } = changes.leftOf(team);
  const relativeNumber = team.isOwn ? undefined : team.personNumber;

  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottom={
          told ? (
            <Notification
              key={told}
              notificationType={NOTIFICATION_TYPES.SUCCESS}
              message={told}
              onEnd={() => tell('')}
            />
          ) : undefined
        }
      >
        <UserList
          people={team.people}
          selected={team.position}
          face={takesTurns && team.people.length > 1 ? 'dropDown' : 'tabs'}
          onSelect={(_person, position) => team.setPosition(position)}
        />
        {team.state === 'failed' ? <NotLoaded /> : null}
        <RightsMissing />
        <PageState state={team.state} onRetry={team.retry}>
          <Physicians
            physicians={physicians}
            lacksPhysician={!team.physicians.length}
            isTelling={Boolean(told)}
            changes={changes}
            personNum={team.personNumber}
            relativeNumber={relativeNumber}
          />
          <SavedProviders
            doctors={doctors}
            places={places}
            changes={changes}
            relativeNumber={relativeNumber}
            goToPrivacy={goToPrivacy}
          />
          {team.isOwn || friends.length ? (
            <Friends friends={friends} state={team.friendsState} onRetry={team.retry} changes={changes} />
          ) : null}
          {leadsOn ? (
            <>
              <PlanningCenter />
              <Help />
            </>
          ) : null}
        </PageState>
      </Screen>
      {isNew && change.addHmoSuccessFromPcp ? <PhysicianChanged {...change} /> : null}
    </>
  );
}
