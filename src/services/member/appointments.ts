import { given, type Operation, operationsOf, present } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

/** The kind of visit, or something else that the office asks about it. */
export interface AppointmentType {
  id?: string;
  label?: string;
  value?: string | null;
  /** The follow-up choices for this type. */
  secondaryTypes?: readonly { label?: string; value?: string }[];
}

/** What the office's scheduling service knows before the member has chosen anything. */
export interface VendorContext {
  vendorContext?: {
    id?: string;
    memberToken?: string;
    locationId?: string;
    /** The office asks questions before it offers times. */
    isQuestionnaire?: boolean;
    config?: { appointmentTypes?: readonly AppointmentType[] };
  };
}

export interface TimeSlot {
  /** As the office formats it, such as "9:00 AM". */
  time?: string;
  /** Date and time in the office's time zone, such as "2026-12-29T09:00:00". */
  ta?: string;
}

export interface AvailableDate {
  /** "YYYY-MM-DD" */
  dateAvailable?: string;
  timeSlots?: readonly TimeSlot[];
}

export interface AvailableTimes {
  /**
   * The dates are in the first entry's `availableDates`. For offices that confirm by hand, the entries are the dates.
   */
  appointmentTypes?: readonly (AvailableDate & { availableDates?: readonly AvailableDate[] })[];
}

export interface QuestionAnswer {
  answerId?: string;
  answerLabel?: string;
  answerValue?: string;
  selected?: boolean;
}

export interface VendorQuestion {
  questionId?: string;
  questionLabel?: string;
  /** "radio", "checkbox", "input", "date" or "list". */
  questionUI?: string;
  answers?: readonly QuestionAnswer[];
  nodeId?: string | number;
  /** Asked at the end, together with the last page. */
  isOperationalQuestion?: boolean;
}

export interface QuestionPage {
  /** With an empty list of questions: why this office takes no bookings online, in its own words. */
  message?: string;
  questions?: readonly VendorQuestion[];
  operationalQuestion?: readonly VendorQuestion[];
  lastQuestion?: boolean;
}

/** An answer to be sent to the office. */
export interface GivenAnswer {
  questionId: string;
  answerValue: string | readonly string[];
  workflowNodeId: string | number;
  questionUI: string | null;
}

interface OfficeAddress {
  line1: string;
  line2: string;
  city: string;
  state: string;
  zipCode: string;
}

interface Patient {
  contractId: string;
  dob: string;
  firstName: string;
  gender?: string;
  lastName?: string;
}

interface OfCalendar {
  npi: string;
  language: string;
  appointmentBookType: string;
}

interface VendorInitRequest extends OfCalendar {
  address: OfficeAddress & { county: string };
  schedulingVendor: string;
  clientType: 'api';
}

interface AvailableTimeRequest extends OfCalendar {
  address: OfficeAddress;
  vendorContext: { id?: string; clientType: 'api'; memberToken?: string };
  locationId: string | null;
  appointmentType: { label?: string; value?: string };
  secondAppointmentType?: { label?: string; value?: string };
  finalReasonId?: string;
  patientInfo: Patient;
}

export interface DocAsapQuestionRequest extends OfCalendar {
  /** The questions asked so far. They aren't sent: the response is added to them. */
  storedDocQuestions: readonly VendorQuestion[];
  answers: readonly GivenAnswer[];
  locationId: string | null;
  workflowNodeId?: string | number;
  schedulingVendor: string;
  secondAppointmentType?: { label?: string; value?: string };
  reasonId?: string;
}

/** A question in the form in which the office reads it next to its answer. */
interface AnsweredQuestion {
  questionId: string;
  answer: unknown;
}

export interface AppointmentRequest extends OfCalendar {
  questions: readonly AnsweredQuestion[];
  opQuestions: readonly AnsweredQuestion[];
  emailId: string | null;
  phoneNumber: string | null;
  selectedAddress: object;
  pickedAppointmentType: string;
  reasonForVisit: string;
  locationId: string;
  selectedDate: string;
  patientInfo: Patient;
  timePreferences: string | null;
  appointmentTypeId: string;
  startDate: string;
  vendorContext: VendorContext | null;
  address: OfficeAddress & { county: string };
}

export interface BookedAppointment {
  /** The number under which the office can find the appointment, or the request for one. */
  confirmationNumber?: string;
  /** The day by which an office that confirms by hand will have replied: "YYYY-MM-DD". */
  answersBy?: string;
}

/** The member's rating of the booking, for the scheduling service. */
export interface RatingRequest {
  data: Readonly<Record<string, unknown>> & { rating: string; vendorCode: string | null };
}

const asText =
  (name: 'locationId' | 'workflowNodeId') =>
  ({ [name]: value }: DocAsapQuestionRequest) =>
    value ? String(value) : '';

/** Offices keep their calendars with external scheduling services. The plan's back end talks to them. */
export const appointmentOperations = {
  vendorInitCall: post<VendorInitRequest, Envelope<VendorContext | null>>(
    '/apptschedule/appt/vendorInit?{tx}',
    {
      schedulingVendor: given('schedulingVendor', ''),
      clientType: given('clientType', ''),
      npi: given('npi', ''),
      address: given('address', ''),
      language: given('language', 'en'),
      appointmentBookType: given('appointmentBookType', ''),
      appointmentVendorLocation: '',
    },
  ),
  AvailableTimeCall: post<AvailableTimeRequest, Envelope<AvailableTimes | null>>(
    '/apptschedule/appt/available?{tx}',
    {
      patientInfo: given('patientInfo', ''),
      secondAppointmentType: ({ secondAppointmentType }) => secondAppointmentType?.value || '',
      finalReasonId: given('finalReasonId', ''),
      npi: given('npi', ''),
      address: given('address', ''),
      vendorContext: given('vendorContext', ''),
      appointmentType: ({ appointmentType: { label, value } }) => ((label ?? value) && value) || '',
      locationId: given('locationId', ''),
      appointmentBookType: given('appointmentBookType', ''),
      language: given('language', ''),
    },
  ),
  DocAsapQuestionnaireRequest: post<DocAsapQuestionRequest, Envelope<QuestionPage | null>>(
    '/apptschedule/appt/getQuestions?{tx}',
    {
      secondAppointmentType: given('secondAppointmentType', ''),
      clientType: 'api',
      answers: ({ answers }) => answers ?? [],
      locationId: asText('locationId'),
      npi: given('npi', ''),
      reasonId: given('reasonId', ''),
      schedulingVendor: given('schedulingVendor', ''),
      workflowChoice: '',
      workflowNodeId: asText('workflowNodeId'),
      appointmentBookType: present('appointmentBookType', ''),
      appointmentVendorLocation: '',
      language: present('language', ''),
    },
  ),
  appointmentSchedule: post<AppointmentRequest, Envelope<BookedAppointment | null>>(
    '/apptschedule/appt/schedule?{tx}',
    'request',
  ),
  submitRatingCall: post<RatingRequest, Envelope<object | null>>('/apptschedule/appt/rating?{tx}', 'request'),
} satisfies Record<string, Operation>;
