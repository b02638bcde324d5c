import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Columns2 from 'lucide-react-native/icons/columns-2';
import Heart from 'lucide-react-native/icons/heart';
import type { ComponentProps, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { mayBookVisits } from '../mayBookVisits';
import { getCategoryCode } from '../search/subject';
import type { ProviderRecord } from '../selectors';
import { myCareTeam } from '../state';
import type { CardAction } from './CardActions';
import { CareProfile } from './CareProfile';
import { CostShare } from './CostShare';
import { isWeighedByPrice } from './marks';
import { useCompare } from './useCompare';
import { useProviderCall } from './useProviderCall';
import { useReachActions } from './useReachActions';
import { type SaveEnd, useSaveProvider } from './useSaveProvider';

/** Kinds of care for which members choose between the office and a video. */
const SEEN_EITHER_WAY = ['MHP', '12'];

interface FoundProviderProps
  extends Pick<ComponentProps<typeof CareProfile>, 'number' | 'review' | 'isChosen' | 'onReviews'> {
  provider: ProviderRecord;
  /** Its cost is still being worked out. */
  isPricing: boolean;
  costNote?: string;
  /** What the list compares, in place of the price: how well somebody suits the member. */
  aside?: ReactNode;
  /** Left out for who has no page. */
  onPress?: () => void;
  /** Told what became of a change to the care team. */
  onSaved?: (provider: ProviderRecord, end: SaveEnd) => void;
  /** Told that the provider is picked for a comparison. */
  onCompare?: () => void;
  /** Told that the member goes on to book a visit. */
  onBook?: () => void;
  /** Lists of the older generation neither save nor compare. */
  isOlder?: boolean;
  /** False where nothing shows who is compared. */
  isComparable?: boolean;
  /** What else can be done with them, such as choosing them as the member's own doctor. */
  children?: ReactNode;
}

/** The card of a search result: the member saves, compares and calls without opening it. */
export function FoundProvider(props: FoundProviderProps) {
  const { provider, isPricing, costNote, aside, onPress, onSaved, onCompare, onBook, children, ...others } =
    props;
  const { isOlder = false, isComparable = !isOlder, ...face } = others;
  const { telephoneNumber, isBookNow } = provider;
  const texts = useTexts('providerSearch');
  const mayBook = useSelector(mayBookVisits);
  const { isSaved, maySave, toggle } = useSaveProvider(provider, {
    onEnd: onSaved && (end => onSaved(provider, end)),
  });
  const { isCompared, handleCompareProvider, takeOut } = useCompare();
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
  );
}
