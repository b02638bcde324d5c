import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { Person } from '../menu/Person';
import { useOpenCategory } from '../menu/useOpenCategory';
import { AboutPerson, Education, Languages } from './AboutPerson';
import { Completion } from './Completion';
import { Addresses, Contacts } from './Contacts';
import { Doctor } from './Doctor';
import { EmergencyContacts } from './EmergencyContacts';
import { Family } from './Family';
import { Password } from './Password';
import { ProfilePhoto } from './ProfilePhoto';
import type { SectionKey } from './sections';

function Profile() {
  return (
    <>
      <Person />
      <Completion />
      <ProfilePhoto />
    </>
  );
}

function AccountManagement() {
  const texts = useTexts('myAccount');
  return (
    <>
      <Password />
      <RowCard>
        <LinkRow
          title={texts.legalSettingsLabel}
          note={texts.legalSettingsDesc}
          onPress={() => NavigationService.navigate('legalSettings')}
        />
      </RowCard>
    </>
  );
}

/** Members with the right to do so report other insurance on a web page. */
function OtherInsurance() {
  const texts = useTexts('myAccount');
  const mayTell = useSelector(getPermissions)?.secondaryInsurance === 'edit';
  const open = useOpenCategory();
  const title = texts.otherInsuranceDesc;
  return mayTell ? (
    <AppButton kind="outlined" title={title} onPress={() => open({ key: 'otherInsurance' }, title)} />
  ) : (
    <PhoneText>{texts.onlyLook}</PhoneText>
  );
}

const CONTENTS: Readonly<Record<SectionKey, ComponentType>> = {
  profileOptimization: Profile,
  addresses: Addresses,
  contacts: Contacts,
  pcp: Doctor,
  emergencyContacts: EmergencyContacts,
  education: Education,
  secondaryInsurance: OtherInsurance,
  relationships: Family,
  accountManagement: AccountManagement,
  reld: AboutPerson,
  languagePreference: Languages,
};

export function SectionContent({ section }: { section: SectionKey }) {
  const Content = CONTENTS[section];
  return <Content />;
}
