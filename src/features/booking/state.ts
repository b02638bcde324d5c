/*
 * Defines the state of one booking: the member's choices, the service calls and the actions that
 * change or clear them. The initial values are split into three groups by how long they last, and
 * the clearing actions combine these groups. beginBooking starts over with another provider, while
 * clearData drops only answers, the time and results. Selectors, the review step and the request
 * all read from this slice.
 */
import {
  type AppointmentType,
  type AvailableDate,
  appointmentOperations,
  type DocAsapQuestionRequest,
  type QuestionPage,
  type TimeSlot,
  type VendorQuestion,
} from '@/services/member/appointments';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import type { BookedProvider } from './provider';
import { joinPage } from './questions/joinPage';

/** An answer that the office will receive together with the times. */
export interface AnsweredQuestion {
  /**
   * selectedQuestions may contain undefined in place of such an entry, so readers have to filter
   * before using its fields.
   */
  visitedPage: boolean;
  questionId: string;
  answer: string | readonly string[];
  /**
   * Decides which of the two lists in the request gets the answer: opQuestions if true, otherwise
   * questions.
   */
  isOperationalQuestion: boolean;
  /** The questions after this one were requested with the answers up to here. */
  endsPage?: boolean;
}

/** The latest choice, and all chosen times: one to book, or up to three to request. */
export interface TimeChoice {
  /**
   * A single slot, despite the plural. A booking sends this one, and a request for wishes takes
   * only its day from it.
   */
  timeSlots: TimeSlot;
  /**
   * Includes the slot above. After a time has been taken, useTakenTime sets both together so that
   * they still match.
   */
  timeList: readonly TimeSlot[];
}

/**
 * Shown on the review step and sent with the request, where an empty email address becomes null.
 */
export interface Reach {
  email: string;
  mobile: string;
}

/**
 * Made apart from the slice, because the calls below use it and the slice is in turn built from
 * those calls.
 */
const changeActualQuestionsArr = creatorOf<readonly VendorQuestion[]>('CHANGE_ACTUAL_QUESTIONS_ARR');

/**
 * Describes each service call by its three actions, the state fields it fills and how its result
 * is taken from the answer. The field names matter outside too: selectors read the office's
 * settings from VendorInitSuccess, for example. The const assertion keeps the names as literal
 * types, while satisfies still checks their shape.
 */
const calls = {
  vendorInit: {
    request: 'actionVendorInitRequest',
    success: 'actionVendorInitSuccess',
    failure: 'actionVendorInitFailure',
    keys: ['VendorInitFetching', 'VendorInitSuccess', 'VendorInitError', 'VendorInitRequest'],
    service: appointmentOperations.vendorInitCall,
    gives: 'innerData',
  },
  availableTimes: {
    request: 'actionAvailableTimeRequest',
    success: 'actionAvailableTimeSuccess',
    failure: 'actionAvailableTimeFailure',
    keys: ['AvailableTimeFetching', 'AvailableTimeSuccess', 'AvailableTimeError', 'AvailableTimeRequest'],
    service: appointmentOperations.AvailableTimeCall,
    gives: 'innerData',
  },
  questions: {
    request: 'actionDocAsapQuestionRequest',
    success: 'actionDocAsapQuestionSuccess',
    failure: 'actionDocAsapQuestionFailure',
    keys: ['DocAsapQuestionFetching', 'DocAsapQuestionSuccess', 'DocAsapQuestionError'],
    service: appointmentOperations.DocAsapQuestionnaireRequest,
    // An answer without a page gives false and null. For an office with a questionnaire,
    // isReadyToBook then stays false, as the last question hasn't been reached.
    gives: ({ data }: { data?: { data?: QuestionPage | null } }) => ({
      finalQuestion: Boolean(data?.data?.lastQuestion),
      successData: data?.data ?? null,
    }),
    // Combines the new page with the questions that were sent along in the request. If joinPage
    // returns nothing, no action results and the list of questions stays as it is.
    before: ({ successData }, { storedDocQuestions }: DocAsapQuestionRequest) => {
      const joined = joinPage(storedDocQuestions, successData);
      return joined ? [changeActualQuestionsArr(joined)] : [];
    },
  },
  book: {
    request: 'actionScheduleAppointmentRequest',
    success: 'actionScheduleAppointmentSuccess',
    failure: 'actionScheduleAppointmentFailure',
    keys: ['appointmentSchedulingFetching', 'appointmentSchedulingSuccess', 'appointmentSchedulingError'],
    service: appointmentOperations.appointmentSchedule,
    gives: 'innerData',
    writes: 'adds',
    passes: 'ok+body',
  },
  rate: {
    request: 'BookAppointmentRatingRequest',
    success: 'BookAppointmentRatingSuccess',
    failure: 'BookAppointmentRatingFailure',
    keys: ['RatingFetching', 'RatingSuccess', 'RatingError'],
    service: appointmentOperations.submitRatingCall,
    gives: 'innerData',
    writes: 'adds',
  },
} as const satisfies Record<string, Call>;

/** The member's answers and choices, and the results. */
const NO_CHOICES = {
  selectedQuestions: [] as readonly (AnsweredQuestion | undefined)[],
  actualQuestionsArr: [] as readonly VendorQuestion[],
  SecondDropDownArr: [] as readonly { label?: string; value?: string }[],
  appointmentSchedulingTime: null as TimeChoice | null,
};

/**
 * Leaves out the results of vendorInit, so the office's settings outlast clearData. Only
 * beginBooking resets them, because they belong to the provider.
 */
const NO_RESULTS = {
  appointmentSchedulingSuccess: null,
  appointmentSchedulingError: null,
  RatingSuccess: null,
  RatingError: null,
  DocAsapQuestionSuccess: null,
  DocAsapQuestionError: null,
  AvailableTimeSuccess: null,
  AvailableTimeError: null,
};

/**
 * The provider, the kind of visit, the selected day and the contact details. clearData leaves all
 * of these in place.
 */
const NOBODY = {
  appointmentSchedulingProvider: null as BookedProvider | null,
  appointmentSchedulingType: null as { data: AppointmentType } | null,
  appointmentSchedulingCalendar: null as readonly AvailableDate[] | null,
  appointmentSchedulingContact: null as Reach | null,
};

/** The current booking. It includes health answers and a date of birth, so it is never stored on the device. */
export const booking = makeSlice(
  'appointmentScheduling',
  { state: { ...NOBODY, ...NO_CHOICES }, calls, shared: ['changeActualQuestionsArr'] },
  {
    /** Clears everything from the previous booking. */
    beginBooking: (appointmentSchedulingProvider: BookedProvider | null) => ({
      ...NOBODY,
      ...NO_CHOICES,
      ...NO_RESULTS,
      VendorInitSuccess: null,
      VendorInitError: null,
      appointmentSchedulingProvider,
    }),
    // For starting the answers over with the same provider: questions, chosen time and earlier
    // results go, the rest stays.
    clearData: () => ({ ...NO_CHOICES, ...NO_RESULTS }),
    changeSelectedQuestions: 'selectedQuestions',
    changeActualQuestionsArr: 'actualQuestionsArr',
    changeSecondDropDownArr: 'SecondDropDownArr',
    // Removes only the error, so the pages and answers so far are kept.
    clearDocAsapError: () => ({ DocAsapQuestionError: null }),
    // Day and time are cleared together, because the time was chosen from the slots of that day
    // and would otherwise outlast it.
    clearCalendarTime: () => ({ appointmentSchedulingCalendar: null, appointmentSchedulingTime: null }),
    actionAppointmentSchedulingUserProvider: 'appointmentSchedulingProvider',
    // Wraps the type in an object with data, which is where the review step and the request look
    // for its label.
    actionAppointmentSchedulingUserType: (data: AppointmentType) => ({ appointmentSchedulingType: { data } }),
    actionAppointmentSchedulingUserCalendar: 'appointmentSchedulingCalendar',
    actionAppointmentSchedulingTime: 'appointmentSchedulingTime',
    appointmentSchedulingUserContact: 'appointmentSchedulingContact',
  },
);

export const bookingCalls = calls;
