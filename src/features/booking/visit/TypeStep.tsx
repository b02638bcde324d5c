/*
 * Asks for the kind of visit and, optionally, a reason in the member's own words. The kind stays
 * local until the member goes on, while the reason goes up through onWish with every keystroke.
 * Going on with a new kind starts the questionnaire anew and stores the kind with its second
 * options, which MoreStep then offers. Going on with the same kind leaves all of that alone, so a
 * member who only came back to look loses nothing.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { AskOn } from '../questions/AskOn';
import type { Questionnaire } from '../questions/useQuestionnaire';
import { getAppointmentTypeDropDown } from '../selectors';
import { booking } from '../state';
import type { OpenVisit } from './useVisit';
import { VisitPage } from './VisitPage';
import type { Wish } from './Wish';

const { actions } = booking;
/**
 * The most characters that the input for the reason accepts.
 */
const LONGEST = 350;

interface TypeStepProps {
  visit: OpenVisit;
  wish: Wish;
  onWish: (wish: Wish) => void;
  questionnaire: Questionnaire;
  /** Set if the member returned to this page to change something. */
  onBack?: () => void;
  onDone: () => void;
}

/** Asks for the reason for the visit. */
export function TypeStep({ visit, wish, onWish, questionnaire, onBack, onDone }: TypeStepProps) {
  const dispatch = useDispatch();
  const texts = useTexts('appointmentScheduling');
  const types = useSelector(getAppointmentTypeDropDown);
  const { appointmentSchedulingType, actualQuestionsArr, appointmentSchedulingTime } = useSelector(
    booking.read,
  );
  const applied = appointmentSchedulingType?.data;
  // Starts from the kind in the store, so a member who returns finds the earlier pick.
  const [picked, setPicked] = useState(applied);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => sendScreenView('Landed on Appointment Type page'), []);

  const name = shortName(visit.patient);
  // False on the first visit to this page, when nothing is applied yet. That case has to be tested
  // separately when going on.
  const isOther = applied !== undefined && picked?.label !== applied.label;
  const hasProgress = actualQuestionsArr.length > 0 || appointmentSchedulingTime !== null;
  const next = () => {
    if (!picked) return setMissing(true);
    if (isOther || !applied) {
      // The reset comes first, so that it can't undo the kind and options stored after it. A kind
      // without second options stores an empty list, which replaces those of the previous kind.
      questionnaire.beginAnew();
      dispatch(actions.actionAppointmentSchedulingUserType(picked));
      dispatch(actions.changeSecondDropDownArr(picked.secondaryTypes ?? []));
    }
    // The additional choice depends on the kind of visit.
    const more = applied && !isOther ? wish.more : undefined;
    // Trims only now, because trimming while the member types would swallow the space after each
    // word.
    onWish({ reason: wish.reason.trim(), more });
    return onDone();
  };
  return (
    <VisitPage
      first={<EmergencyLine />}
      visit={visit}
      name="type"
      onBack={onBack}
      title={texts.typeTitle}
      note={
        visit.phone ? fill(texts.onlyForCall, { name, number: visit.phone }) : fill(texts.onlyFor, { name })
      }
      bottom={<AskOn visit={visit} questionnaire={questionnaire} onPress={next} />}
    >
      <DropDownButton
        title={texts.appointmentType}
        placeholder={texts.appointmentTypeLabel}
        entries={types.map(({ label = '', value }) => ({ label, value }))}
        selected={picked?.label}
        onSelect={(_entry, position) => {
          sendEvent('Book Appointment Scenario', 'Appointment Type', 'Selected Appointment Type:');
          questionnaire.giveUp();
          setMissing(false);
          // The entries of the list have only a label and value. The position leads back to the
          // full type with its second options, as long as both lists have the same order.
          setPicked(types[position]);
        }}
        error={isMissing ? texts.typeMissing : undefined}
      />
      {isOther && hasProgress ? <MessageBanner>{texts.otherType}</MessageBanner> : null}
      <AppInput
        label={texts.reasonOptional}
        value={wish.reason}
        onChangeText={reason => onWish({ ...wish, reason })}
        maxLength={LONGEST}
        multiline
        isShort
      />
    </VisitPage>
  );
}
