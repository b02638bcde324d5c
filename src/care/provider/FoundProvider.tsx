import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Check from 'lucide-react-native/icons/check';
import Columns2 from 'lucide-react-native/icons/columns-2';
import Heart from 'lucide-react-native/icons/heart';
import Phone from 'lucide-react-native/icons/phone';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { isTablet } from '@/themes/metrics';
import { getCategoryCode } from '../search/subject';
import type { ProviderRecord } from '../selectors';
import { myCareTeam } from '../state';
import { CareProfile } from './CareProfile';
import { CostShare } from './CostShare';
import { useCompare } from './useCompare';
import { useProviderCall } from './useProviderCall';
import { useSaveProvider } from './useSaveProvider';

/** Kinds of care for which members choose between the office and a video. */
const SEEN_EITHER_WAY = ['MHP', '12'];

type Action = Pick<ComponentProps<typeof AppButton>, 'icon' | 'title' | 'onPress'>;

interface FoundProviderProps
  extends Pick<ComponentProps<typeof CareProfile>, 'number' | 'review' | 'isChosen' | 'onReviews'> {
  provider: ProviderRecord;
  /** Its cost is still being worked out. */
  isPricing: boolean;
  costNote?: string;
  /** Left out for who has no page. */
  onPress?: () => void;
  /** Told what became of a change to the care team. */
  onSaved?: (provider: ProviderRecord, end: 'added' | 'removed' | 'failed') => void;
  /** Told that the provider is picked for a comparison. */
  onCompare?: () => void;
  /** Lists of the older generation neither save nor compare. */
  isOlder?: boolean;
  /** False where nothing shows who is compared. */
  isComparable?: boolean;
  /** What else can be done with them, such as choosing them as the member's own doctor. */
  children?: ReactNode;
}

/** The card of a search result: the member saves, compares and calls without opening it. */
export function FoundProvider(props: FoundProviderProps) {
  const { provider, isPricing, costNote, onPress, onSaved, onCompare, children, ...others } = props;
  const { isOlder = false, isComparable = !isOlder, ...face } = others;
  const { displayName = '', telephoneNumber, isBookNow } = provider;
  const texts = useTexts('providerSearch');
  const { isApptScheduling } = useSelector(getMemberContractPlanName);
  const { isSaved, maySave, toggle } = useSaveProvider(provider, {
    onEnd: onSaved && (end => onSaved(provider, end)),
  });
  const { isCompared, handleCompareProvider, takeOut } = useCompare();
  const call = useProviderCall();
  const tellsVisits = useSelector((root: object) =>
    SEEN_EITHER_WAY.includes(getCategoryCode(myCareTeam.read(root)) ?? ''),
  );

  const actions: (Action | false)[] = [
    !isOlder &&
      maySave && {
        icon: isSaved ? Check : Heart,
        title: isSaved ? texts.inCareTeam : texts.addToCareTeam,
        onPress: toggle,
      },
    isComparable &&
      (isCompared(provider)
        ? { icon: Check, title: texts.compared, onPress: () => takeOut(provider) }
        : {
            icon: Columns2,
            title: texts.compare,
            onPress: () => {
              onCompare?.();
              handleCompareProvider(provider);
            },
          }),
    Boolean(telephoneNumber) && {
      icon: Phone,
      title: (isTablet && telephoneNumber) || texts.call,
      onPress: () => call(telephoneNumber),
    },
    Boolean(isBookNow && isApptScheduling) && {
      icon: CalendarCheck,
      title: texts.scheduleAppointment,
      onPress: () => NavigationService.navigate('appointmentScheduling', { address: provider }),
    },
  ];
  return (
    <CareProfile
      provider={provider}
      {...face}
      onPress={onPress}
      tellsVisits={tellsVisits}
      aside={<CostShare provider={provider} isPricing={isPricing} note={costNote} />}
    >
      <View style={[styles.row, !children && styles.last]}>
        {actions.map((action, place) =>
          action ? (
            <AppButton
              // biome-ignore lint/suspicious/noArrayIndexKey: it keeps the focus while a press changes its title
              key={place}
              kind="smallLink"
              label={`${action.title}, ${displayName}`}
              {...action}
            />
          ) : null,
        )}
      </View>
      {children}
    </CareProfile>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  /** What can be touched is higher than its words. */
  last: { marginBottom: -10 },
});
