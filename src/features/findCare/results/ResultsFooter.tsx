import { useSelector } from 'react-redux';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { getFindCareFlags } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { isPellar } from '@/themes/brand';
import { ChangeDoctorLine } from '../triage/ChangeDoctorLine';
import { getNoticeFacts } from './noticeFacts';

/** Kinds of care whose offices accept appointments through the app. */
const BOOKED = ['12', '01', 'MHF', 'ATF'];

function getHasAppointments(root: object) {
  const { ChangeSelectedProviderType, behaviorTreatmentOption, opdWebCategoryCode } = myCareTeam.read(root);
  const kind = String(behaviorTreatmentOption ?? ChangeSelectedProviderType?.value ?? '');
  const isBooked =
    BOOKED.includes(kind) ||
    BOOKED.slice(0, 2).includes(opdWebCategoryCode ?? '') ||
    (kind === 'MHP' && getOrvStatus(root) && !isPellar);
  return Boolean(getFindCareFlags(root)?.isMedicare) && isBooked && !mayOnlyLook(root);
}

/** Legal notes below a list. */
export function ResultsFooter() {
  const texts = useTexts('providerSearch');
  const hasAppointments = useSelector(getHasAppointments);
  const isCostTriage = useSelector(
    (root: object) => myCareTeam.read(root).searchedFor?.comingFrom === 'costTriage',
  );
  const isPrimaryCare = useSelector((root: object) => getNoticeFacts(root).isPrimaryCare);
  const things = [
    texts.appointmentSchedNoteLine3,
    texts.appointmentSchedNoteLine4,
    texts.appointmentSchedNoteLine5,
  ];
  return (
    <>
      {isPrimaryCare ? <ChangeDoctorLine /> : null}
      {isCostTriage ? <NotificationsAndDisclaimers /> : null}
      {hasAppointments ? (
        <>
          <AppText variant="smallBold">{texts.appointmentSchedNoteLine1}</AppText>
          <AppText variant="note">
            {`${texts.appointmentSchedNoteLine2a}  ${texts.appointmentSchedNoteLine2b}${texts.appointmentSchedNoteLine2c}`}
          </AppText>
          {things.map(thing => (
            <AppText key={thing} variant="note">{`• ${thing}`}</AppText>
          ))}
        </>
      ) : null}
      <AppText variant="note">{texts.ostrelaDisclaimer}</AppText>
    </>
  );
}
