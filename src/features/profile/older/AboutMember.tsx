import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import type { FamilyMember } from '@/services/member/account';
import DemographicInformation from '../aboutMe/DemographicInformation';
import AboutDependent from './AboutDependent';

interface AboutMemberProps {
  /** The person whom the answers are about, if it isn't the signed-in member. */
  memberData?: FamilyMember;
}

/** Older accounts open a separate page for each question. Here, all of them are on one page. */
export default function AboutMember({ memberData }: AboutMemberProps) {
  const { demographicInformationMenuLabel } = useTexts('myAccount');
  return (
    <>
      <AppHeader text={(memberData && shortName(memberData)) || demographicInformationMenuLabel} />
      {memberData ? (
        <Screen>
          <AboutDependent person={memberData} />
        </Screen>
      ) : (
        <DemographicInformation />
      )}
    </>
  );
}
