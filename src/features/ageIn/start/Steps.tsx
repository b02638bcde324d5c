/*
 * Lists three fixed steps, learning, choosing a plan and signing up, with wording from the app's
 * texts instead of editors' cards. The dates from useMedicareWindow decide the time in the titles
 * of the last two steps; the first is always "now". Without dates, those two fall back to general
 * wording.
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
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import type { layouts } from '../screens';
import { useMedicareWindow } from '../useMedicareWindow';
import { useRecordStep } from '../useRecordStep';

/** The way to Medicare, each step with its time. */
export function Steps() {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  const { dates, say } = useMedicareWindow();
  // In these two states the member has to wait for a window to open. Without dates both
  // comparisons are false.
  const isClosed = dates?.state === 'ahead' || dates?.state === 'missed';
  // For example, the state 'ahead' gives "from" with the opening day, while 'open' gives "now".
  // Without dates this would also say "now", which is why the second card tests dates again and
  // uses texts.next instead.
  const opening = isClosed ? fill(texts.from, { day: say(dates.opens) }) : texts.now;
  const learn = () => {
    record('MEDICARE_EDUCATION');
    navigate('medicareEducationPage', { section: 'medicare_education' });
  };
  // Sends the same event and step name as the button in ProductSelection, so presses in both
  // places are counted together.
  const shop = () => {
    sendEvent('cta_click', { cta_name: 'rightsizer', cta_type: 'age-in hub' });
    record('HELP_ME_SHOP_PLANS');
    openWebPage(texts.shopPlansLink);
  };
  return (
    <>
      <AppText variant="heading">{texts.medicareMadeEasierTitle}</AppText>
      <ItemList>
        <ActionCard
          icon={BookOpen}
          title={fill(texts.learnTitle, { when: texts.now })}
          text={texts.learnText}
          links={[{ title: texts.learn, onPress: learn }]}
        />
        <ActionCard
          icon={Columns2}
          title={fill(texts.chooseTitle, { when: dates ? opening : texts.next })}
          text={texts.chooseText}
          links={[{ title: texts.shopPlans, onPress: shop }]}
        />
        <ActionCard
          icon={PenLine}
          title={fill(texts.signUpTitle, {
            when: dates ? fill(texts.by, { day: say(dates.deadline) }) : texts.last,
          })}
          text={texts.signUpText}
          links={[{ title: texts.signUp, onPress: () => openWebPage(texts.signUpLink) }]}
        />
      </ItemList>
    </>
  );
}
