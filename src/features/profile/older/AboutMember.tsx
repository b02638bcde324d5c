import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import type { FamilyMember } from '@/services/member/account';
import DemographicInformation from '../aboutMe/DemographicInformation';
import AboutDependent from './AboutDependent';

interface AboutMemberProps {
  /** Whom the answers are about, where it isn't the signed-in member. */
  memberData?: FamilyMember;
}

/** What older accounts open for each question by itself: all of them stand on one page. */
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
