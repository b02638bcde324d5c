import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { hasSuccessor } from '../careTeam';
import { NetworkChange } from '../provider/NetworkChange';
import { useOwnPhysician } from './useOwnPhysician';

/** On pages outside of care: a notice if the member's own doctor is leaving the network. */
export default function DoctorLeaves() {
  const { pCareDoctor } = useTexts('providerSearch');
  const doctor = useOwnPhysician();
  const isFollowed = useSelector((root: object) => doctor && hasSuccessor(root, doctor));
  if (!doctor || isFollowed) return null;
  return (
    <NetworkChange
      provider={doctor}
      title={`${pCareDoctor}: ${doctor.displayName}`}
      onReplace={() => NavigationService.navigate('careTeam', { screen: 'addPcp' })}
    />
  );
}
