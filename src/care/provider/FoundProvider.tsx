import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Columns2 from 'lucide-react-native/icons/columns-2';
import Heart from 'lucide-react-native/icons/heart';
import type { ComponentProps, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { ToCompareBar } from '../compare/ToCompareBar';
import { mayBookVisits } from '../mayBookVisits';
import { getCategoryCode } from '../search/subject';
import { getSearchedRelative, type ProviderRecord } from '../selectors';
import { myCareTeam } from '../state';
import type { CardAction } from './CardActions';
import { CareProfile } from './CareProfile';
import { CostShare } from './CostShare';
import { isWeighedByPrice } from './marks';
import { useCompare } from './useCompare';
import { useProviderCall } from './useProviderCall';
import { useReachActions } from './useReachActions';
import { type SaveEnd, useSaveProvider } from './useSaveProvider';

/** Kinds of care for which members choose between visits in the office and by video. */
const SEEN_EITHER_WAY = ['MHP', '12'];

interface FoundProviderProps
  extends Pick<ComponentProps<typeof CareProfile>, 'number' | 'review' | 'isChosen' | 'onReviews'> {
  provider: ProviderRecord;
  /** The cost is still loading. */
  isPricing: boolean;
  costNote?: string;
  /** Replaces the price in lists that compare something else, such as how well a doctor suits the member. */
  aside?: ReactNode;
  /** Omitted for providers without a page. */
  onPress?: () => void;
  /** Called with the outcome of a change to the care team. */
  onSaved?: (provider: ProviderRecord, end: SaveEnd) => void;
  /** Called when the provider is picked for comparison. */
  onCompare?: () => void;
  /** Called when the member continues to booking a visit. */
  onBook?: () => void;
  /** In older lists, providers can't be saved or compared. */
  isOlder?: boolean;
  /** False if the page doesn't show which providers are being compared. */
  isComparable?: boolean;
  /** Other actions, such as choosing the provider as the member's own doctor. */
  children?: ReactNode;
}

/** The card of a search result. Members can save, compare and call the provider without opening it. */
export function FoundProvider(props: FoundProviderProps) {
  const { provider, isPricing, costNote, aside, onPress, onSaved, onCompare, onBook, children, ...others } =
    props;
  const { isOlder = false, isComparable = !isOlder, ...face } = others;
  const { telephoneNumber, isBookNow } = provider;
  const texts = useTexts('providerSearch');
  // In the app, members can only book visits for themselves.
  const mayBook = useSelector((root: object) => mayBookVisits(root) && !getSearchedRelative(root));
  const { isSaved, maySave, toggle } = useSaveProvider(provider, {
    onEnd: onSaved && (end => onSaved(provider, end)),
  });
  const { isEnough, isCompared, handleCompareProvider, takeOut } = useCompare();
  const call = useProviderCall();
  const reach = useReachActions();
  const tellsVisits = useSelector((root: object) =>
    SEEN_EITHER_WAY.includes(getCategoryCode(myCareTeam.read(root)) ?? ''),
  );

  const actions: (CardAction | false)[] = [
    !isOlder &&
      maySave && {
        icon: Heart,
        title: texts.careTeamShort,
        label: isSaved ? texts.inCareTeam : texts.addToCareTeam,
        isChosen: isSaved,
        onPress: toggle,
      },
    isComparable && {
      icon: Columns2,
      title: texts.compare,
      label: isCompared(provider) ? texts.compared : texts.compare,
      isChosen: isCompared(provider),
      onPress: () => {
        if (isCompared(provider)) return takeOut(provider);
        onCompare?.();
        handleCompareProvider(provider);
      },
    },
    ...reach({ telephoneNumber, onCall: call }),
    Boolean(isBookNow && mayBook) && {
      icon: CalendarCheck,
      title: texts.bookShort,
      label: texts.scheduleAppointment,
      onPress: () => {
        onBook?.();
        NavigationService.navigate('appointmentScheduling', { address: provider });
      },
    },
  ];
  const price = isWeighedByPrice(provider) ? (
    <CostShare provider={provider} isPricing={isPricing} note={costNote} />
  ) : null;
  return (
    <>
      <CareProfile
        provider={provider}
        {...face}
        onPress={onPress}
        tellsVisits={tellsVisits}
        aside={aside ?? price}
        actions={actions.filter(action => action !== false)}
      >
        {children}
      </CareProfile>
      {isComparable && isEnough && isCompared(provider) ? <ToCompareBar /> : null}
    </>
  );
}
