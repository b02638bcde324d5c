import { appointmentOperations } from '../../src/services/member/appointments';
import type { Language } from '../../src/services/member/session';
import { emailOf, hasGivenUp, phoneOf } from '../account/books';
import { checkMayChange, countFor } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { freeDays, visits } from '../booking/calendar';
import { officeFor, pageAfter, typesOf } from '../booking/offices';
import type { CareProvider } from '../care/provider';
import { providers } from '../care/providers';
import { registered } from '../care/records';
import { mustNotHaveEnded } from '../members/cover';
import { workingDay } from '../members/days';
import type { DemoMember } from '../members/members';
import { languageOf, openDelegation, ownerOf } from '../members/openPlan';
import { checkPerson } from '../members/peopleSeen';
import { memoryOf } from '../memory';
import { sendTo } from '../post/post';

function checkMayBook(asking: Asking) {
  checkMayChange(asking);
  mustNotHaveEnded(asking);
}

function officeOf(asking: Asking, npi?: string) {
  checkMayBook(asking);
  const provider = providers.find(({ key, booksOnline }) => booksOnline && registered('1', key) === npi);
  if (!provider) throw refuse(404, 'This office takes no bookings here');
  return provider;
}

/** The day by which an office that confirms by hand answers a request. */
const answerDay = () => workingDay(2);

/** How many times a member may offer to an office that confirms by hand. */
const MOST_WISHES = 3;

let confirmations = 40_000;

const timeInWords = (time: string, language: Language) =>
  new Date(time).toLocaleString(`${language}-US`, { dateStyle: 'full', timeStyle: 'short' });

/**
 * The email about a visit, so that members have the details outside the app. The doctor's name comes last, because
 * locked phones show the first words to everybody.
 */
function letterAbout(
  member: DemoMember,
  {
    provider: { name },
    times,
    isConfirmed,
  }: { provider: CareProvider; times: string[]; isConfirmed: boolean },
) {
  const language = languageOf({ member, memory: memoryOf(member) });
  const when = times.map(time => timeInWords(time, language)).join('; ');
  const inEnglish = isConfirmed
    ? {
        title: 'Your visit is booked',
        text: `${when}. Take your member ID card with you. If you can’t come, please call the office. You will see ${name}.`,
      }
    : {
        title: 'The office has your request for a visit',
        text: `It will tell you which of these times it can offer: ${when}. Nothing is booked yet. The request is for ${name}.`,
      };
  const inSpanish = isConfirmed
    ? {
        title: 'Su cita está reservada',
        text: `${when}. Lleve su tarjeta de miembro. Si no puede ir, llame al consultorio. Su cita es con ${name}.`,
      }
    : {
        title: 'El consultorio tiene su solicitud de cita',
        text: `Le dirá cuál de estos horarios puede ofrecerle: ${when}. Todavía no hay nada reservado. La solicitud es para ${name}.`,
      };
  return language === 'es' ? inSpanish : inEnglish;
}

answer(appointmentOperations, {
  vendorInitCall: call => {
    const provider = officeOf(call, call.request.npi);
    return {
      data: {
        vendorContext: {
          id: 'CALVERA',
          memberToken: `visit-${provider.key}`,
          locationId: provider.offices[0].key,
          isQuestionnaire: Boolean(officeFor(provider).pages),
          config: { appointmentTypes: typesOf(provider, languageOf(call)) },
        },
      },
    };
  },
  DocAsapQuestionnaireRequest: call => ({
    data: pageAfter(
      officeOf(call, call.request.npi),
      String(call.request.workflowNodeId ?? ''),
      languageOf(call),
    ),
  }),
  AvailableTimeCall: call => {
    const provider = officeOf(call, call.request.npi);
    const days = officeFor(provider).hasNoTimes ? [] : freeDays(provider);
    if (!provider.confirmsByHand) return { data: { appointmentTypes: [{ availableDates: days }] } };
    // Only days after the office's answer, so that nobody learns about a visit on the same day.
    return {
      data: { appointmentTypes: days.filter(({ dateAvailable = '' }) => dateAvailable > answerDay()) },
    };
  },
  appointmentSchedule: call => {
    const { request } = call;
    const provider = officeOf(call, request.npi);
    checkPerson(call, request.patientInfo);
    const isConfirmed = !provider.confirmsByHand;
    const times = (request.timePreferences ?? '').split(' ; ').filter(Boolean);
    const free = new Set(freeDays(provider).flatMap(({ timeSlots = [] }) => timeSlots.map(({ ta }) => ta)));
    if (!times.length || times.some(time => !free.has(time))) throw refuse(400, 'This time is taken');
    if (times.length > (isConfirmed ? 1 : MOST_WISHES)) throw refuse(400, 'These are too many times');
    countFor(call, 'visits');
    const owner = ownerOf(call);
    // A helper may no longer have the right to see the plan when the office answers.
    const isByHelper = openDelegation(call) !== undefined;
    const number = (request.phoneNumber ?? '').replace(/\D/g, '');
    const reach = [
      isByHelper || hasGivenUp(owner, number) ? phoneOf(owner) : request.phoneNumber,
      isByHelper || hasGivenUp(owner, request.emailId ?? '') ? emailOf(owner) : request.emailId,
    ];
    const confirmationNumber = `V${++confirmations}`;
    visits().push({
      office: provider.key,
      times,
      patient: request.patientInfo.firstName,
      reach: reach.join(', '),
      reason: request.reasonForVisit,
      isConfirmed,
      confirmationNumber,
    });
    // This goes to the address on file. An address from the form could flood somebody else's mailbox.
    sendTo(owner, { way: 'email', ...letterAbout(owner, { provider, times, isConfirmed }) });
    return { data: { confirmationNumber, ...(!isConfirmed && { answersBy: answerDay() }) } };
  },
  submitRatingCall: () => ({ data: { received: true } }),
});
