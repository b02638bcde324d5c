import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { careTeamCalls } from '@/care/calls/careTeamCalls';
import { mayEdit } from '@/care/careTeam';
import { mayBookVisits } from '@/care/mayBookVisits';
import type { CardAction } from '@/care/provider/CardActions';
import { CareProfile } from '@/care/provider/CareProfile';
import { NetworkChange } from '@/care/provider/NetworkChange';
import { useReachActions } from '@/care/provider/useReachActions';
import { getFindCareInit, getHmoOrPpo } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/** The primary care physician on the start page, because many members only need them. */
export function OwnDoctor() {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const report = useFindCareEvent();
  const reach = useReachActions();
  const call = useCall();
  const plan = useSelector(getHmoOrPpo);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const personNum = useSelector(getFindCareInit)?.personNo;
  const mayBook = useSelector(mayBookVisits);
  const mayChange = useSelector((root: object) => mayEdit(root, 'managePcp'));
  const areRightsKnown = useSelector((root: object) => {
    const { careTeamInitSuccess, careTeamInitError } = myCareTeam.read(root);
    return Boolean(careTeamInitSuccess || careTeamInitError);
  });
  const { state, answer } = useAnswer(
    myCareTeam,
    careTeamCalls.getMyCareTeam,
    { partyId, plan },
    { takesHeld: true },
  );
  /** After a change of physician, the next one is listed too, until their start day. */
  const [doctor, next] = answer?.data?.primaryCarePhysician ?? [];
  // In PPO plans, most members have no primary care physician, so the heading would usually appear and disappear again.
  // Without the rights, the first button would come late and move the others.
  if (state === 'loading' || (doctor && !areRightsKnown))
    return plan === 'PPO' ? null : (
      <>
        <SectionHeading title={texts.pCareDoctor} />
        <Card style={styles.awaited} />
      </>
    );
  if (!doctor) return null;

  const { appointmentVendorCode } = doctor;
  const place = doctor.address?.[0] ?? doctor;
  const change = () => {
    report('MAIN_SEARCH_LANDING', 'UPDATE_PCP_LINK');
    navigate('addPcp', { personNum });
  };
  const book = () => {
    sendEvent('find care scenario', 'book an appointment', 'navigating to appointment scheduling');
    report('Main_Search_Landing', 'FIND_CARE_APPT_SCHEDULING');
    NavigationService.navigate('appointmentScheduling', {
      address: doctor,
      vendorCode: appointmentVendorCode,
    });
  };
  const countCall = () => {
    sendEvent('find care scenario', 'book an appointment', 'making call');
    report('Main_Search_Landing', 'Call_Button');
  };
  const actions: CardAction[] = [
    ...(mayChange ? [{ icon: RefreshCw, title: texts.changeDoctor, onPress: change }] : []),
    ...reach({
      telephoneNumber: place.telephoneNumber || doctor.telephoneNumber,
      place,
      onCall: number => {
        countCall();
        call(number);
      },
    }),
    ...(mayBook && (doctor.isBookNow || appointmentVendorCode)
      ? [{ icon: CalendarPlus, title: texts.bookShort, label: texts.bookVisit, onPress: book }]
      : []),
  ];
  return (
    <>
      <SectionHeading title={texts.pCareDoctor} />
      <CareProfile
        // If another doctor follows, their start date is shown instead.
        provider={{ ...doctor, ...place, ...(next && { expirationDate: undefined }) }}
        isHeaded
        onReplace={mayChange ? change : undefined}
        onPress={doctor.providerKey ? () => navigate('providerDetails', { data: doctor }) : undefined}
        actions={actions}
      >
        {next ? (
          <>
            <AppText variant="smallBold">{`${texts.nextDoctor}: ${next.displayName}`}</AppText>
            <NetworkChange provider={next} />
          </>
        ) : null}
      </CareProfile>
    </>
  );
}

const styles = StyleSheet.create({ awaited: { height: 165 } });
