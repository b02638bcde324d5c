import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import Navigation from 'lucide-react-native/icons/navigation';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CareProfile } from '@/care/provider/CareProfile';
import { SuggestEdit } from '@/care/provider/SuggestEdit';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { isTablet } from '@/themes/metrics';
import { useGeneration } from './generations';
import { useTeamActions } from './useTeamActions';

interface TeamProviderProps {
  provider: CareTeamProvider;
  /** The member's own doctor: what most come for is a button here. */
  isPhysician?: boolean;
  /** Somebody else follows them as the member's own doctor: their end is not that of their part in the network. */
  hasSuccessor?: boolean;
  /** Left out for who may not remove them. */
  onRemove?: () => void;
}

/** A doctor or a place that the member keeps. */
export function TeamProvider({ provider, isPhysician, hasSuccessor, onRemove }: TeamProviderProps) {
  const { remove, pcpUntil } = useTexts('careTeam');
  const language = useLanguage();
  const texts = useTexts('providerSearch');
  const { isApptScheduling, isStateGroup, isEmpGroup } = useSelector(getMemberContractPlanName);
  const { leadsOn, ...generation } = useGeneration();
  // These groups have their own lists.
  const takesHints = generation.takesHints && !isStateGroup && !isEmpGroup;
  const { open, call, showWay, book } = useTeamActions();
  const place = provider.address?.[0] ?? provider;
  const phone = place.telephoneNumber || provider.telephoneNumber;
  const end = hasSuccessor ? provider.expirationDate : undefined;
  /** What the section and the line below say already. */
  const untold = {
    ...(isPhysician && { isCurrentPCP: undefined }),
    ...(end && { expirationDate: undefined }),
  };
  const { displayName = '', providerKey, isBookNow, MCCIndicator } = provider;

  const main = (kind: AppButtonProps['kind']) => (isPhysician ? kind : 'smallLink');
  const mayBook = leadsOn && isApptScheduling && (isBookNow || MCCIndicator === 'Y');
  const actions: (AppButtonProps | false)[] = [
    Boolean(mayBook) && {
      kind: main('main'),
      icon: CalendarPlus,
      title: texts.scheduleAppointment,
      onPress: () => book(provider),
    },
    Boolean(phone) && {
      kind: main('outlined'),
      icon: Phone,
      title: isTablet && phone ? phone : texts.call,
      onPress: () => phone && call(phone),
    },
    Boolean(isPhysician && place.addressLine1) && {
      kind: 'smallLink',
      icon: Navigation,
      title: texts.getDirections,
      onPress: () => showWay(place),
    },
    onRemove !== undefined && { kind: 'smallLink', title: remove, onPress: onRemove },
  ];
  const isActive = actions.some(Boolean) || end || takesHints;
  return (
    <CareProfile
      provider={{ ...provider, ...place, ...untold }}
      onPress={providerKey ? () => open(provider) : undefined}
      onWay={showWay}
    >
      {isActive ? (
        <>
          {end ? (
            <AppText variant="small" style={styles.end}>
              {fill(pcpUntil, { date: formatDate(end, 'medium', { language }) ?? end })}
            </AppText>
          ) : null}
          <View style={[styles.actions, isPhysician && styles.large]}>
            {actions.map(action =>
              action ? (
                <AppButton
                  key={action.title}
                  label={`${action.title}, ${displayName}`}
                  {...action}
                  style={action.kind !== 'smallLink' && styles.button}
                />
              ) : null,
            )}
            {takesHints ? <SuggestEdit on="card" provider={provider} /> : null}
          </View>
        </>
      ) : null}
    </CareProfile>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 18 },
  end: { paddingTop: 10 },
  large: { alignItems: 'center', rowGap: 10, paddingTop: 10 },
  button: { flexGrow: 1, flexBasis: 130 },
});
