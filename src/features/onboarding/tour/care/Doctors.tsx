import { TeamCard } from '@/care/provider/TeamCard';
import { ItemList } from '@/components/lists/ItemList';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { useTourReach } from './useTourReach';

interface DoctorsProps {
  doctors: readonly CareTeamProvider[];
  page: 'physician' | 'others';
}

/** Doctors of a person on the plan, with the care team's cards and buttons for calls and directions. */
export function Doctors({ doctors, page }: DoctorsProps) {
  const reach = useTourReach(page);
  const isPhysician = page === 'physician';
  return (
    <ItemList>
      {doctors.map((doctor, turn) => (
        <TeamCard
          key={`${doctor.providerKey} ${doctor.providerAddressKey}`}
          provider={doctor}
          isPhysician={isPhysician}
          hasSuccessor={isPhysician && turn < doctors.length - 1}
          actions={reach(doctor)}
        />
      ))}
    </ItemList>
  );
}
