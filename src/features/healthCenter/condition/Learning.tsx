/*
 * Draws three cards that lead to reading and tools on the web: a tracker, lessons about addiction
 * and a wellness program. Each takes its wording and its addresses from the texts of
 * `templatePageContent` and opens them through `useCareLink`, so a changed address needs no change
 * here. The cards share no state and can be placed in any order.
 */
import Activity from 'lucide-react-native/icons/activity';
import Moon from 'lucide-react-native/icons/moon';
import Sunrise from 'lucide-react-native/icons/sunrise';
import { ActionCard } from '@/components/cards/ActionCard';
import { isPellar } from '@/themes/brand';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';

export function Tracker() {
  const texts = useCareTexts('templatePageContent');
  const openLink = useCareLink();
  // Two buttons lead to two addresses. Unlike the other cards here, this one sends no care event
  // when pressed.
  return (
    <ActionCard
      icon={Activity}
      title={texts.sectionThreeHeader}
      text={texts.sectionThreeSubHeader}
      links={[
        {
          title: texts.sectionThreeFirstButtonText,
          onPress: () => openLink(texts.sectionThreeFirstButtonTextURL),
        },
        {
          title: texts.sectionThreeSecondButtonText,
          onPress: () => openLink(texts.sectionThreeSecondButtonTextURL),
        },
      ]}
    />
  );
}

export function AddictionEducation() {
  const texts = useCareTexts('templatePageContent');
  const openLink = useCareLink();
  const tell = useCareEvents('MENTAL_WELL_BEING');
  const open = () => {
    tell('ADDICTION_EDUCATION_PROGRAMS_START_LEARNING_TODAY');
    openLink(texts.sectionFiveButtonURL);
  };
  return (
    <ActionCard
      icon={Sunrise}
      title={texts.sectionFiveHeader}
      text={texts.sectionFiveSubHeader}
      links={[{ title: texts.sectionFiveButtonText, onPress: open }]}
    />
  );
}

export function News() {
  const texts = useCareTexts('templatePageContent');
  const openLink = useCareLink();
  const tell = useCareEvents('MENTAL_WELL_BEING');
  const open = () => {
    // The brand changes just the first half of the event's name; the address below is the same for
    // both. Without `isPellar` the name is `TRY_A_WELLNESS_PROGRAM_TAKE_ME_TO_THE_PROGRAM`.
    tell(`${isPellar ? 'MY-MANAGEMENT_PROGRAM' : 'TRY_A_WELLNESS_PROGRAM'}_TAKE_ME_TO_THE_PROGRAM`);
    openLink(texts.sectionEightSecondArticleLinkURL);
  };
  return (
    <ActionCard
      icon={Moon}
      title={texts.sectionEightTitle}
      text={texts.sectionEightText}
      links={[{ title: texts.sectionEightSecondArticleLinkText, onPress: open }]}
    />
  );
}
