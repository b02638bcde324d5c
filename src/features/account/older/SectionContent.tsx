import type { ComponentType } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { Person } from '../menu/Person';
import { useOpenCategory } from '../menu/useOpenCategory';
import { AboutPerson, Languages } from './AboutPerson';
import { Addresses, Contacts } from './Contacts';
import { EmergencyContacts } from './EmergencyContacts';
import { Family } from './Family';
import { ProfilePhoto } from './ProfilePhoto';
import type { SectionKey } from './sections';

function Profile() {
  return (
    <>
      <Person />
      <ProfilePhoto />
    </>
  );
}

/** What is looked after on a page of its own. */
function Elsewhere({ category }: { category: 'privacySecurity' | 'otherInsurance' }) {
  const texts = useTexts('myAccount');
  const open = useOpenCategory();
  const title = texts[`${category}Desc`];
  return <AppButton kind="outlined" title={title} onPress={() => open({ key: category }, title)} />;
}
const Password = () => <Elsewhere category="privacySecurity" />;
const OtherInsurance = () => <Elsewhere category="otherInsurance" />;

function Doctor() {
  const { managePCP } = useTexts('myAccount');
  return (
    <AppButton kind="outlined" title={managePCP} onPress={() => NavigationService.navigate('careTeam')} />
  );
}

const CONTENTS: Readonly<Record<SectionKey, ComponentType>> = {
  profileOptimization: Profile,
  addresses: Addresses,
  contacts: Contacts,
  pcp: Doctor,
  emergencyContacts: EmergencyContacts,
  education: AboutPerson,
  secondaryInsurance: OtherInsurance,
  relationships: Family,
  accountManagement: Password,
  reld: AboutPerson,
  languagePreference: Languages,
};

export function SectionContent({ section }: { section: SectionKey }) {
  const Content = CONTENTS[section];
  return <Content />;
}
