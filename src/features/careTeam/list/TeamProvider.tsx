import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { mayBookVisits } from '@/care/mayBookVisits';
import { SuggestEdit } from '@/care/provider/SuggestEdit';
import { officeOf, TeamCard } from '@/care/provider/TeamCard';
import { useReachActions } from '@/care/provider/useReachActions';
import { AppButton } from '@/components/buttons/AppButton';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { useGeneration } from './generations';
import { useTeamActions } from './useTeamActions';

interface TeamProviderProps {
  provider: CareTeamProvider;
  /** This is the member's own doctor. */
  isPhysician?: boolean;
  /** Another doctor will replace them as the member's own, so their end date isn't about the network. */
  hasSuccessor?: boolean;
  /** The number on the contract of a relative whose care team this is. Omitted for the member. */
  relativeNumber?: string;
  /** Omitted if the signed-in person has no right to do this. */
  onRemove?: () => void;
  /** Opens the choice of another doctor to replace the member's own. */
  onReplace?: () => void;
}

/** A doctor or place on the care team. */
export function TeamProvider(props: TeamProviderProps) {
  const { provider, isPhysician, hasSuccessor, relativeNumber, onRemove, onReplace } = props;
  const { remove } = useTexts('careTeam');
  const texts = useTexts('providerSearch');
  const { isStateGroup, isEmpGroup } = useSelector(getMemberContractPlanName);
  const mayBook = useSelector(mayBookVisits);
  const { leadsOn, ...generation } = useGeneration();
  // These groups have their own lists of doctors.
  const takesHints = generation.takesHints && !isStateGroup && !isEmpGroup;
  const { open, call, showWay, book } = useTeamActions();
  const reach = useReachActions();
  const office = officeOf(provider);
  const { displayName = '', providerKey, isBookNow, MCCIndicator } = provider;
  // Visits can only be booked online for the member.
  const isBookable = leadsOn && mayBook && !relativeNumber && (isBookNow || MCCIndicator === 'Y');
  const booking = {
    icon: CalendarPlus,
    title: texts.bookShort,
    label: texts.scheduleAppointment,
    onPress: () => book(provider),
  };
  return (
    <TeamCard
      provider={provider}
      isPhysician={isPhysician}
      hasSuccessor={hasSuccessor}
      onReplace={onReplace}
      onPress={providerKey ? () => open(provider, relativeNumber) : undefined}
      aside={
        onRemove && (
          <AppButton
            kind="quietLink"
            title={remove}
            label={`${remove}, ${displayName}`}
            onPress={onRemove}
            style={styles.remove}
          />
        )
      }
      actions={[
        ...reach({
          telephoneNumber: office.telephoneNumber,
          place: office,
          onCall: call,
          onWay: showWay,
        }),
        ...(isBookable ? [booking] : []),
      ]}
    >
      {takesHints ? <SuggestEdit on="card" provider={provider} /> : null}
    </TeamCard>
  );
}

const styles = StyleSheet.create({ remove: { alignSelf: 'flex-start', marginVertical: -12 } });
