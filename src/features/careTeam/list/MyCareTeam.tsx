import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsPpnEligible } from '@/care/selectors';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { UserList } from '@/components/form/UserList';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { useNews } from '../share/useNews';
import { Friends } from './Friends';
import { useGeneration } from './generations';
import { Help } from './Help';
import { NotLoaded } from './NotLoaded';
import { type PhysicianChange, PhysicianChanged } from './PhysicianChanged';
import { Physicians } from './Physicians';
import { PlanningCenter } from './PlanningCenter';
import { TeamProviders } from './TeamProviders';
import { useCareTeam } from './useCareTeam';
import { useTeamChanges } from './useTeamChanges';

/** Long enough to read that something was done. */
const TOLD_FOR = 4500;

type Turn = 'doctors' | 'places';

interface MyCareTeamProps extends PhysicianChange {
  /** What was done on the page that the member comes back from. */
  told?: { text: string };
}

/** Who looks after the member: their doctor first, then other doctors and places, then family and friends. */
export default function MyCareTeam({ told: news, ...change }: MyCareTeamProps) {
  const texts = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const { takesTurns, leadsOn } = useGeneration();
  const [turn, setTurn] = useKeptState<Turn>('turn', 'doctors');
  const isPpnEligible = useSelector(getIsPpnEligible);
  const isNew = useNews(news ?? (change.addHmoSuccessFromPcp ? JSON.stringify(change) : undefined));
  const [told, tell] = useState((isNew && news?.text) || '');
  const team = useCareTeam();
  const changes = useTeamChanges(team.isOwn, tell);
  const { physicians, doctors, places, friends } = changes.leftOf(team);

  const add = changes.mayManagePlaces
    ? { title: texts.addToCareTeam, onPress: () => navigate('findCare') }
    : undefined;
  const isTurn = (wanted: Turn) => !takesTurns || turn === wanted;
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottom={
          told ? (
            <MessageBanner key={told} level="success" onClose={() => tell('')} closesAfter={TOLD_FOR}>
              {told}
            </MessageBanner>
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
        <PageState state={team.state} onRetry={team.retry}>
          <Physicians
            team={team.answer}
            physicians={physicians}
            changes={changes}
            personNum={team.personNumber}
          />
          {takesTurns ? (
            <ToggleButton
              items={[
                { key: 'doctors', title: texts.providerTitle },
                { key: 'places', title: texts.facilityTitle },
              ]}
              selected={turn}
              onSelect={setTurn}
            />
          ) : null}
          {isTurn('doctors') ? (
            <TeamProviders
              title={texts.providerTitle}
              link={add}
              providers={doctors}
              none={add && texts.noDoctorsData}
              removing={changes.removeProvider}
            >
              {isPpnEligible && doctors.some(({ isPpnProvider }) => isPpnProvider) ? (
                <MessageBanner>{texts.ppnBanner}</MessageBanner>
              ) : null}
            </TeamProviders>
          ) : null}
          {isTurn('places') ? (
            <TeamProviders
              title={texts.facilityTitle}
              link={add}
              providers={places}
              none={add && texts.noFacilitiesData}
              removing={changes.removeProvider}
            />
          ) : null}
          <Friends friends={friends} changes={changes} />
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
