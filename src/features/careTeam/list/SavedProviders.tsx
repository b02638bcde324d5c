import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsPpnEligible } from '@/care/selectors';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { useGeneration } from './generations';
import { TeamProviders } from './TeamProviders';
import { useEmptyTexts } from './useEmptyTexts';
import type { useTeamChanges } from './useTeamChanges';

type Turn = 'doctors' | 'places' | 'neither';

interface SavedProvidersProps {
  doctors: readonly CareTeamProvider[];
  places: readonly CareTeamProvider[];
  changes: ReturnType<typeof useTeamChanges>;
  /** The number on the contract of a relative whose care team this is. Nobody can save a doctor for somebody else. */
  relativeNumber?: string;
  /** The link leads to the people who can see the member's plan. */
  goToPrivacy?: boolean;
}

/** The doctors and places that the member has saved. The older page shows either the doctors or the places. */
export function SavedProviders(props: SavedProvidersProps) {
  const { doctors, places, changes, relativeNumber, goToPrivacy } = props;
  const texts = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const { takesTurns, pairsDoctors } = useGeneration();
  const [turn, setTurn] = useKeptState<Turn>('turn', goToPrivacy ? 'neither' : 'doctors');
  const isPpnEligible = useSelector(getIsPpnEligible);
  const [isPpnTold, setPpnTold] = useState(false);
  const none = useEmptyTexts(relativeNumber === undefined);
  const hasEnded = useSelector(hasPlanEnded);
  const link =
    changes.mayManagePlaces && !hasEnded
      ? { title: texts.addToCareTeam, onPress: () => navigate('findCare') }
      : undefined;
  const isTurn = (wanted: Turn) => !takesTurns || turn === wanted;
  const closePpn = () => {
    sendEvent('care team scenario', 'preffered provider network scenario', 'user dismissed ppn banner');
    setPpnTold(true);
  };
  const list = { link, relativeNumber, removing: changes.removeProvider };
  return (
    <>
      {takesTurns ? (
        <ToggleButton<Turn>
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
          {...list}
          title={texts.providerTitle}
          providers={doctors}
          none={none.doctors}
          inPairs={pairsDoctors}
        >
          {isPpnEligible && !isPpnTold && doctors.some(({ isPpnProvider }) => isPpnProvider) ? (
            <MessageBanner onClose={closePpn}>{texts.ppnBanner}</MessageBanner>
          ) : null}
        </TeamProviders>
      ) : null}
      {isTurn('places') ? (
        <TeamProviders {...list} title={texts.facilityTitle} providers={places} none={none.places} inPairs />
      ) : null}
    </>
  );
}
