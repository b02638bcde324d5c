/*
 * Shows the member's name, date of birth and language preferences on a page of its own. Name and
 * date come from the store, while the languages card group is the one from AboutPerson and makes
 * its own request, so it loads and fails separately.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendScreenView } from '@/services/analytics';
import { Languages } from './AboutPerson';
import { ItemCard } from './ItemCard';

/** The member's details, and the languages that they use with the plan. Only links open this page. */
export default function ProfileMemberInfo() {
  const texts = useTexts('myAccount');
  const language = useLanguage();
  const person = useSelector(getMemberInfo);
  // If formatDate gives nothing to show, the card for the date of birth is left out instead of
  // being shown empty.
  const born = formatDate(person?.dob, 'long', { language });
  // The empty list of dependencies counts one view each time the page is opened, not one per
  // render.
  useEffect(() => sendScreenView('profileMemberInfo'), []);
  return (
    <>
      <AppHeader text={texts.personalInformationLabel} />
      <Screen>
        <AppText variant="title">{fullName(person)}</AppText>
        {born ? <ItemCard title={texts.dob} lines={[born]} /> : null}
        <Languages />
      </Screen>
    </>
  );
}
