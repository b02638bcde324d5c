import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendOlderEvent } from '@/services/analytics';
import type { BookedAppointment } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { booking } from '../state';
import { slotInWords } from '../time/words';
import type { OpenVisit } from '../visit/useVisit';
import type { Wish } from '../visit/Wish';
import { appointmentRequest } from './request';
import type { OwnVisit, OwnVisitNote } from './useOwnVisit';
import { useTakenTime } from './useTakenTime';

const { actions } = booking;

interface BookVisit {
  visit: OpenVisit;
  wish: Wish;
  own: OwnVisitNote;
  /** Called if somebody else has booked the time first. */
  onTaken: () => void;
}

/**
 * Books the visit only once, even if the button is pressed repeatedly or answers get lost. No service can say whether a
 * visit is booked, so without a clear answer, only the office knows.
 */
export function useBookVisit({ visit, wish, own, onTaken }: BookVisit) {
  const store = useStore<object>();
  const call = useCall();
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const { appointmentSchedulingTime: choice, appointmentSchedulingType: type } = useSelector(booking.read);
  const takenTime = useTakenTime(visit, wish, onTaken);
  const [booked, setBooked] = useState<BookedAppointment>();
  const [isTriedAgain, setTriedAgain] = useState(false);
  const [isRefusalOver, setRefusalOver] = useState(false);
  const isBeginning = useRef(false);
  /**
   * The times that the member has already booked or requested at this office. They remain valid whatever happens to
   * this booking.
   */
  const earlier = useRef<OwnVisit['times']>([]);
  const times = choice?.timeList ?? [];

  const noteEnd = (isSent: boolean) =>
    void own.note({ times: isSent ? [...earlier.current, ...times] : earlier.current });

  const name = visit.provider.providerDisplayName ?? '';
  const time = times.map(slot => slotInWords(slot, language)).join();
  const words = {
    sent: visit.isAskedFor
      ? fill(texts.askedMeanwhile, { name })
      : fill(texts.bookedMeanwhile, { name, time }),
    refused: texts.notBooked,
    unknown: fill(texts.unknownMessage, { name }),
  };
  const callOffice = {
    title: fill(texts.callOffice, { number: visit.phone }),
    onPress: () => call(visit.phone),
  };
  const { state, send, sendAnew } = useSending(actions.actionScheduleAppointmentRequest, {
    isWritten: type !== null || wish.reason !== '',
    words,
    question: {
      title: texts.bookAppointmentTitle,
      message: texts.bookAppointmentCancelText,
      leave: texts.okButton,
      stay: texts.cancelButton,
    },
    onLeave: () =>
      sendOlderEvent(
        'Book Appointment',
        'Cancel Appointment Process',
        'Clicked ok Button to Cancel Appointment Process',
      ),
    succeeded: answer => {
      noteEnd(true);
      setBooked(answer ?? {});
    },
    failed: end => {
      if (end === 'unknown') return;
      setTriedAgain(false);
      noteEnd(false);
      void takenTime.look();
    },
    left: end => {
      if (end !== 'unknown') noteEnd(end === 'sent');
      const buttons = [{ title: texts.closeButton, cancels: true }, ...(visit.phone ? [callOffice] : [])];
      showAlert({ message: words[end], buttons: end === 'sent' ? undefined : buttons });
    },
  });

  const book = async () => {
    await own.note({ times: earlier.current, unanswered: times });
    return send(appointmentRequest(store.getState(), visit, wish));
  };
  /** The member already has a visit there, booked earlier or in another tab. It may even be at this time. */
  const askForSecond = ({ times: known, unanswered = [] }: OwnVisit) => {
    const when = [...known, ...unanswered].map(slot => slotInWords(slot, language)).join('; ');
    showAlert({
      title: fill(texts.secondVisitTitle, { name }),
      message: fill(visit.isAskedFor || unanswered.length ? texts.ownWish : texts.ownVisit, { time: when }),
      buttons: [
        { title: texts.secondVisitYes, onPress: () => void book(), cancels: true },
        { title: texts.secondVisitNo },
      ],
    });
  };

  return {
    /** A refusal is only shown once it's clear whether the time has been taken. */
    state: takenTime.isLooking ? 'sending' : state === 'refused' && isRefusalOver ? 'writing' : state,
    /** Hides the refusal after the member has been on another step, perhaps to choose another time. */
    forgetRefusal: () => setRefusalOver(true),
    /** The office's answer. */
    booked,
    taken: takenTime.taken,
    times,
    isTriedAgain,
    async book() {
      if (isBeginning.current) return;
      isBeginning.current = true;
      takenTime.forget();
      setRefusalOver(false);
      const other = await own.read();
      earlier.current = other?.times ?? [];
      if (other) askForSecond(other);
      else await book();
      isBeginning.current = false;
    },
    /** Sends the request again after the office has told the member that it has no such visit. */
    tryAgain() {
      setTriedAgain(true);
      return sendAnew();
    },
  };
}

export type BookingState = ReturnType<typeof useBookVisit>;
