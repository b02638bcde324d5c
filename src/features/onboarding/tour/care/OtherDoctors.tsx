/*
 * Lists a person's doctors under the editors' introduction, or a message if there are none.
 * Loading and choosing the person are left to `useDoctors`.
 */
import { isFacility } from '@/care/careTeam';
import { isOwnDoctor } from '@/care/provider/marks';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { Lead } from '../blocks/Lead';
import { entryOf, type TourPageProps } from '../content';
import { Doctors } from './Doctors';
import { useDoctors } from './useDoctors';
import { WhoseDoctors } from './WhoseDoctors';

/**
 * `PcpProviders` selects by `isOwnDoctor`, so a provider can't match on both pages.
 */
const isOther = (provider: CareTeamProvider) => !isOwnDoctor(provider) && !isFacility(provider);

/** The doctors of each person on the plan, without the primary care physician. */
export function OtherDoctors({ content }: TourPageProps) {
  const { noDoctorsData } = useTexts('careTeam');
  // One result feeds both `WhoseDoctors` and the list, so the person and the doctors shown belong
  // together.
  const found = useDoctors(isOther);
  return (
    <>
      <Lead of={entryOf(content, 'header').content} />
      <WhoseDoctors {...found} />
      <PageState state={found.state} onRetry={found.retry} message={noDoctorsData}>
        <Doctors page="others" doctors={found.doctors} />
      </PageState>
    </>
  );
}
