import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { NetworkChange } from '@/care/provider/NetworkChange';
import { getFindCareInit, getPlanKind } from '@/care/selectors';
import { careTeamCalls } from '@/care/slice/careTeamCalls';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { dashboard } from '@/member/dashboard';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/** The doctor whom the member sees first, one press away: many need nobody else. */
export function OwnDoctor() {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const report = useFindCareEvent();
  const plan = useSelector(getPlanKind);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const personNum = useSelector(getFindCareInit)?.personNo;
  const { isApptScheduling } = useSelector(getMemberContractPlanName);
  const mayChange = useSelector((root: object) => mayEdit(root, 'managePcp'));
  const { state, answer } = useAnswer(
    myCareTeam,
    careTeamCalls.getMyCareTeam,
    { partyId, plan },
    { takesHeld: true },
  );
  /** After a change, the next one counts from a later day. */
  const [doctor, next] = answer?.data?.primaryCarePhysician ?? [];
  if (state === 'loading')
    return (
      <>
        <SectionHeading title={texts.pCareDoctor} />
        <Card style={styles.awaited} />
      </>
    );
  if (!doctor) return null;

  const { displayName = '', appointmentVendorCode } = doctor;
  const place = doctor.address?.[0] ?? doctor;
  const showDoctor = () => doctor.providerKey && navigate('providerDetails', { data: doctor });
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
  return (
    <>
      <SectionHeading title={texts.pCareDoctor} />
      <Card style={styles.card}>
        <AppButton kind="link" title={displayName} onPress={showDoctor} style={styles.name} />
        <AppText variant="note">
          {[doctor.primarySpecialty, place.addressLine1, place.city].filter(Boolean).join(' · ')}
        </AppText>
        {next ? (
          <>
            <AppText variant="smallBold">{`${texts.nextDoctor}: ${next.displayName}`}</AppText>
            <NetworkChange provider={next} />
          </>
        ) : (
          <NetworkChange provider={doctor} />
        )}
        <ReachPlace
          name={displayName}
          telephoneNumber={place.telephoneNumber || doctor.telephoneNumber}
          place={place}
          onCall={countCall}
        >
          {isApptScheduling && (doctor.isBookNow || appointmentVendorCode) ? (
            <AppButton
              kind="smallLink"
              icon={CalendarPlus}
              title={texts.bookVisit}
              label={`${texts.bookVisit}, ${displayName}`}
              onPress={book}
            />
          ) : null}
          {mayChange ? (
            <AppButton kind="smallLink" icon={RefreshCw} title={texts.changeDoctor} onPress={change} />
          ) : null}
        </ReachPlace>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  awaited: { height: 121 },
  card: { paddingVertical: 5 },
  name: { alignSelf: 'flex-start' },
});
