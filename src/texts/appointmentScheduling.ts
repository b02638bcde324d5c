import type { With } from './fill';

/** Booking an appointment with a provider. */
export interface AppointmentSchedulingTexts {
  /** Shown before an unfinished booking is abandoned. */
  bookAppointmentTitle: string;
  bookAppointmentCancelText: string;
  cancelButton: string;
  okButton: string;
  askForVisit: string;
  forWhom: With<'name'>;
  /** The office's questions count as part of the first step. */
  step: With<'step' | 'count'>;
  noProviderTitle: string;
  noProviderMessage: string;
  findDoctor: string;
  callOffice: With<'number'>;

  typeTitle: string;
  onlyFor: With<'name'>;
  onlyForCall: With<'name' | 'number'>;
  appointmentType: string;
  appointmentTypeLabel: string;
  typeMissing: string;
  /** Shown if another type of visit is picked after questions about the previous one were answered. */
  otherType: string;
  reasonOptional: string;
  noTypesTitle: string;
  noTypesMessage: string;

  /** Shown above fields whose question has no text. */
  visitReason: string;
  enterDateOfBirth: string;
  moreInformation: string;
  yourAnswer: string;
  writeHere: string;
  pleaseSelect: string;
  severalAnswers: string;
  answerMissing: string;
  wrongDate: string;
  allFieldsErrorDesc: string;
  noContent: string;
  canPass: string;
  questionsFailed: string;

  seeTheDoctor: string;
  timesAvailable: string;
  nothingBookedYet: string;
  goOnWithTime: With<'day' | 'time'>;
  goOnWithWishes: With<'count'>;
  chooseTime: string;
  timeMissing: string;
  timeTaken: With<'time'>;
  notInNetwork: With<'name' | 'day'>;
  planNotBegun: With<'start' | 'day'>;
  noTimesTitle: string;
  noTimesMessage: string;
  yourWishes: string;
  removeTime: With<'time'>;

  contactTitle: string;
  contactNote: string;
  vendorNote: string;
  vendorTerms: string;
  vendorPrivacy: string;
  docAppointmentTouLink: string;
  docAppointmentPrivacyLink: string;
  /** For offices whose calendar is kept by an external service. */
  termOfServiceHyperlink: string;
  privacyPolicyHyperlink: string;

  reviewTitle: string;
  reviewNote: string;
  reviewWishes: string;
  reviewWishesNote: string;
  when: string;
  withWhom: string;
  price: string;
  priceComing: string;
  priceUnknown: string;
  payAbout: With<'amount'>;
  payNothing: string;
  /** For care that isn't a visit to a doctor's office. */
  payAboutFor: With<'care' | 'amount'>;
  payNothingFor: With<'care'>;
  howWeReachYou: string;
  /** Shown before a second appointment with the same doctor is booked. */
  secondVisitTitle: With<'name'>;
  ownVisit: With<'time'>;
  ownWish: With<'time'>;
  secondVisitYes: string;
  secondVisitNo: string;
  change: string;
  bookTime: With<'day' | 'time'>;
  sendWishes: string;
  notBooked: string;
  /** For members who have opened other pages in the meantime. */
  bookedMeanwhile: With<'name' | 'time'>;
  askedMeanwhile: With<'name'>;
  unknownTitle: string;
  unknownWishesTitle: string;
  unknownMessage: With<'name'>;
  officeKnowsNothing: string;
  /** The same for a button that sends the booking again at once. */
  bookAgain: string;
  sendWishesAgain: string;

  booked: string;
  keepIt: string;
  whatToBring: string;
  yourIdCard: string;
  showIt: string;
  yourMedicines: string;
  cantComeTitle: string;
  cantCome: string;
  cancellationPolicy: string;
  cancellationDesc: string;
  closeButton: string;
  yourAnswers: string;
  addToCalendar: string;
  calendarTitle: With<'name' | 'time'>;
  calendarHasIt: string;
  calendarLacksIt: string;
  done: string;

  nothingBooked: string;
  waitingForOffice: string;
  officeChooses: With<'name'>;
  keepFree: string;
  whatHappensNext: string;
  hearBy: With<'day'>;
  hearSoon: string;
  noWord: string;

  wasBookingEasy: string;
  thanksForRating: string;
  ratingFailed: string;
}
