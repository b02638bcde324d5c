import { useSelector } from 'react-redux';
import { getRelativeName } from '@/care/careTeam';
import { isOfCareCenters } from '@/care/physician/careCenters';
import { getHmoOrPpo } from '@/care/selectors';
import { showAlert } from '@/components/feedback/showAlert';
import { getOrvStatus } from '@/member/plan/contracts';
import { getCover } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { AddPhysicianPrompt } from './AddPhysicianPrompt';
import { useGeneration } from './generations';
import { TeamProviders } from './TeamProviders';
import type { useTeamChanges } from './useTeamChanges';

interface PhysiciansProps {
  physicians: readonly CareTeamProvider[];
  /** True once the plan's own list has none. */
  lacksPhysician: boolean;
  /** A message about the latest change is on the page. */
  isTelling: boolean;
  changes: ReturnType<typeof useTeamChanges>;
  /** The number on the contract of the person whose physicians these are. */
  personNum?: string;
  /** The same number, but only for relatives. */
  relativeNumber?: string;
}

/** The current and future primary care physician, with a button to choose another. */
export function Physicians(props: PhysiciansProps) {
  const { physicians, changes, personNum, relativeNumber } = props;
  const texts = useTexts('careTeam');
  const trackPress = useTrackPress();
  const { navigate } = useModule<CareScreens>();
  const { asksForPhysician, leadsOn } = useGeneration();
  const isHmo = useSelector(getHmoOrPpo) === 'HMO';
  const relative = useSelector((root: object) => getRelativeName(root, relativeNumber));
  const isMedicare = useSelector(getOrvStatus);
  const { mayChoosePhysician, removePhysician } = changes;
  const hasNone = !physicians.length;
  const isForHealth = useSelector((root: object) => getCover(root) !== 'none');

  const search = () => navigate('addPcp', { personNum });
  const countChange = () => {
    const event = { capability: 'FIND_CARE', subCapability: 'MY_CARE_TEAM' };
    if (leadsOn) trackPress({ ...event, subSubCapability: 'UPDATE_PCP_LINK' });
    else sendEvent('link_click', { link_type: 'button', link_text: 'provider select as pcp' });
  };
  const choose = () => {
    countChange();
    if (!physicians.some(isOfCareCenters)) return search();
    showAlert({
      message: texts.pcpModalContent,
      buttons: [
        { title: texts.cancelButton, cancels: true },
        { title: texts.continueAnyway, onPress: search },
      ],
    });
  };
  // Dental-only plans don't cover primary care.
  if (hasNone && !isForHealth) return null;
  return (
    <>
      <TeamProviders
        isPhysician
        relativeNumber={relativeNumber}
        inPairs
        title={texts.physicianTitle}
        link={
          mayChoosePhysician
            ? { title: hasNone ? texts.addPcpButton : texts.updatePCP, onPress: choose }
            : undefined
        }
        providers={physicians}
        none={relative && !isHmo ? fill(texts.noPhysicianNeeded, { person: relative }) : texts.noPhysician}
        removing={removePhysician}
      />
      {mayChoosePhysician && asksForPhysician({ isHmo, isMedicare }) ? (
        <AddPhysicianPrompt
          key={personNum}
          personNum={personNum}
          lacksPhysician={props.lacksPhysician}
          isWaiting={props.isTelling}
          onFind={search}
        />
      ) : null}
    </>
  );
}
