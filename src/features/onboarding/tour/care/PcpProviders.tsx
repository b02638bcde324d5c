import { useSelector } from 'react-redux';
import { getRelativeName, mayEdit } from '@/care/careTeam';
import { isOwnDoctor } from '@/care/provider/marks';
import { getHmoOrPpo } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { Lead } from '../blocks/Lead';
import { entryOf, itemsOf, type TourPageProps } from '../content';
import { Doctors } from './Doctors';
import { useDoctors } from './useDoctors';
import { WhoseDoctors } from './WhoseDoctors';

/** The kind of care centers that this member's plan has. */
function checkUserType(isZerozuzPCP = false, isMyVaskaConnectedCare = false) {
  if (!isMyVaskaConnectedCare) return '';
  return isZerozuzPCP ? 'Zerozuz' : 'VaskaConnect';
}

/** The primary care physician of each person on the plan, with a button to choose one. */
export function PcpProviders({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const { noPhysician, addPcpButton } = useTexts('careTeam');
  // Loads the member's rights, and the people on the plan.
  const rights = useAnswer(myCareTeam, myCareTeam.calls.getCareTeamInit, {}, { takesHeld: true });
  const found = useDoctors(isOwnDoctor);
  const { person, doctors, state, retry } = found;
  const { isZerozuzPCP, isMyVaskaConnectedCare } = useSelector(getMemberContractPlanName);
  const userType = checkUserType(isZerozuzPCP, isMyVaskaConnectedCare);
  const mayChoose = useSelector((root: object) => {
    const isHmo = getHmoOrPpo(root) === 'HMO';
    // If the rights can't be loaded, the page for choosing a doctor loads them again.
    if (rights.state === 'failed') return isHmo;
    // Outside HMOs, only the member can choose a physician.
    const countsForThem = isHmo || getRelativeName(root, person?.personNo) === undefined;
    return countsForThem && (mayEdit(root, 'managePcp') || mayEdit(root, 'pcp'));
  });
  const choose = () =>
    NavigationService.navigate('careTeam', { screen: 'addPcp', personNum: person?.personNo });

  const { content: lead, content2 } = entryOf(content, 'header');
  const [strong, ...rest] =
    typeof content2 === 'string' ? [content2] : itemsOf(content2).map(({ text }) => text);
  return (
    <>
      <Lead of={lead} />
      {strong ? (
        <AppText>
          <AppText variant="bodyBold">{strong}</AppText>
          {rest.join('')}
        </AppText>
      ) : null}
      <WhoseDoctors {...found} />
      <PageState
        state={state}
        onRetry={retry}
        message={noPhysician}
        action={mayChoose ? { title: addPcpButton, onPress: choose } : undefined}
      >
        <Doctors page="physician" doctors={doctors} />
      </PageState>
      {userType ? <AppText variant="note">{texts[`careCenters${userType}`]}</AppText> : null}
    </>
  );
}
