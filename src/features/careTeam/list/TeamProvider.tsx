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
  /** The member's own doctor. */
  isPhysician?: boolean;
  /** Somebody else follows them as the member's own doctor: their end is not that of their part in the network. */
  hasSuccessor?: boolean;
  /** In whose team, when not the member's own: a number in the contract. */
  relativeNumber?: string;
  /** Left out for who may not remove them. */
  onRemove?: () => void;
  /** Leads to another doctor in place of the member's own. */
  onReplace?: () => void;
}

/** A doctor or a place that the member keeps. */
export function TeamProvider(props: TeamProviderProps) {
  const { provider, isPhysician, hasSuccessor, relativeNumber, onRemove, onReplace } = props;
  const { remove } = useTexts('careTeam');
  const texts = useTexts('providerSearch');
  const { isStateGroup, isEmpGroup } = useSelector(getMemberContractPlanName);
  const mayBook = useSelector(mayBookVisits);
  const { leadsOn, ...generation } = useGeneration();
  // These groups have their own lists.
  const takesHints = generation.takesHints && !isStateGroup && !isEmpGroup;
  const { open, call, showWay, book } = useTeamActions();
  const reach = useReachActions();
  const office = officeOf(provider);
  const { displayName = '', providerKey, isBookNow, MCCIndicator } = provider;
  // Offices take visits online for the member alone.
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
