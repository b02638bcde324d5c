/*
 * Shows up to three cards that lead to Medicare, combining editors' texts with icons, targets and
 * times from the app. Cards, PAGES and the times are matched by position alone, so their orders
 * must agree. Pressing a card's link records the step, then opens a section of the education page
 * or the card's own web address.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import Columns2 from 'lucide-react-native/icons/columns-2';
import PenLine from 'lucide-react-native/icons/pen-line';
import { ActionCard } from '@/components/cards/ActionCard';
import { ItemList } from '@/components/lists/ItemList';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { SectionKey } from '@/texts/ageInEducation';
import { fill } from '@/texts/fill';
import type { Drawing } from '@/themes/drawings';
import type { AgeInContentCard } from '../blocks/dataMapper';
import type { layouts } from '../screens';
import { useIsLandscape } from '../useIsLandscape';
import { useMedicareWindow } from '../useMedicareWindow';
import { useQuiz } from '../useQuiz';
import { useRecordStep } from '../useRecordStep';

/**
 * What the app adds to an editor's card; the title, text and button come from the card itself.
 */
interface MedicarePage {
  icon: Drawing;
  /** For logging presses. */
  subCapability: string;
  /** Without a section, the card's own address is opened. */
  section?: SectionKey;
}

/** The pages that the editors' cards open, in the same order. */
const PAGES: readonly MedicarePage[] = [
  { icon: BookOpen, subCapability: 'MEDICARE_EDUCATION', section: 'medicare_education' },
  { icon: Columns2, subCapability: 'MEDICARE_PLAN_OPTIONS', section: 'medicare_products' },
  { icon: PenLine, subCapability: 'MEDICARE_SIGN_UP' },
];

/** The steps to Medicare, each with its time. */
export function MedicarePages({ cards }: { cards: readonly AgeInContentCard[] }) {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  const { dates, say, due } = useMedicareWindow();
  const { hasSignedUp } = useQuiz();
  const isLandscape = useIsLandscape();
  // The checks go from certain to general: signed up gives "done", an unknown birthday gives the
  // last-step wording, a missed window gives "now", and any other state names the deadline.
  // Testing dates before its state also keeps the later lines from reading a missing value.
  const signUp = () => {
    if (hasSignedUp) return texts.taskDone;
    if (!dates) return texts.last;
    // Part A is open for sign-up all year.
    return dates.state === 'missed' ? texts.now : fill(texts.by, { day: say(dates.deadline) });
  };
  // These times match those in the checklist.
  const times = [texts.now, dates ? due(3) : texts.next, signUp()];
  // A section wins over the address, so a link that editors set on the first two cards is ignored.
  // With neither, the press is recorded but nothing opens.
  const open = ({ subCapability, section }: MedicarePage, address?: string) => {
    record(subCapability);
    if (section) navigate('medicareEducationPage', { section });
    else if (address) openWebPage(address);
  };
  return (
    <>
      <AppText variant="heading">{texts.medicareMadeEasierTitle}</AppText>
      <AppText>{texts.medicareMadeEasierSubText}</AppText>
      <ItemList inRow={isLandscape}>
        {PAGES.map((page, place) => {
          // If the editors send fewer cards than there are pages, the missing ones count as
          // hidden.
          const { visible, headerTitle, content, buttonText, buttonLink } = cards[place] ?? {
            visible: false,
          };
          // Only an explicit false hides a card, so an undefined flag still shows it. A card
          // without a title is skipped, because the title is part of the step's heading. Skipping
          // doesn't shift the others: if the second card is hidden, the third keeps its own icon
          // and time.
          return visible === false || !headerTitle ? null : (
            <ActionCard
              key={page.subCapability}
              fillsRow={isLandscape}
              icon={page.icon}
              title={fill(texts.stepWithTime, { when: times[place] ?? '', step: headerTitle })}
              text={content}
              links={buttonText ? [{ title: buttonText, onPress: () => open(page, buttonLink) }] : []}
            />
          );
        })}
      </ItemList>
    </>
  );
}
