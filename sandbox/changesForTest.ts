/*
 * Pairs operations of the member services with sample requests, so that a test can send one after
 * the other. An entry of `CHANGES` holds either a fixed request or a function that builds one when
 * `requestOf` runs. Builders that need an id, a date or a key from the sandbox first ask for it
 * with `answered`, through the same `ask` that they are given. What they find therefore reflects
 * the state at that moment, including changes sent before. Where a list has nothing suitable, most
 * ids fall back to an empty string instead of stopping the builder.
 */
import { aboutMemberOperations as about } from '../src/services/member/aboutMember';
import { accountOperations as account } from '../src/services/member/account';
import { ageInOperations as planning } from '../src/services/member/ageIn';
import { appealOperations } from '../src/services/member/appeals';
import { appointmentOperations } from '../src/services/member/appointments';
import { careLaunchpadOperations } from '../src/services/member/careLaunchpad';
import { careManagementOperations } from '../src/services/member/careManagement';
import { carePlanOperations } from '../src/services/member/carePlan';
import { careTeamOperations as team } from '../src/services/member/careTeam';
import { claimOperations } from '../src/services/member/claims';
import { composeOperations as compose } from '../src/services/member/compose';
import { contactOperations as contact } from '../src/services/member/contactData';
import { documentOperations } from '../src/services/member/documents';
import { idCardOperations } from '../src/services/member/idCard';
import { onboardingOperations } from '../src/services/member/onboarding';
import { type CaptureItem, captureOperations as captures } from '../src/services/member/paymentCapture';
import { paymentHistoryOperations } from '../src/services/member/paymentHistory';
import { paymentOperations as payments } from '../src/services/member/payments';
import { reviewOperations } from '../src/services/member/reviews';
import { rewardsOperations as rewards } from '../src/services/member/rewards';
import { statementOperations } from '../src/services/member/statements';
import { paymentScheduleOperations } from '../src/services/older/payments';
import { preBillOperations } from '../src/services/older/prebill';
import { providerOperations } from '../src/services/older/providers';
import type { Operation, RequestOf } from '../src/services/operation';
import { answered, type memberAsks } from './askForTest';
import { freeDays } from './booking/calendar';
import { providerNamed, providers } from './care/providers';
import { registered } from './care/records';
import { nextStartWith } from './care/team/physicians';
import { lastTaxYear } from './documents/taxYear';
import { day, writtenDay } from './members/days';
import { surveyQuestions } from './onboarding/survey';
import { keepToken } from './payments/processor';

type Ask = ReturnType<typeof memberAsks>;

/**
 * One operation with the way to build its request. `requestOf` may return the request itself or a
 * promise of it, which `unknown` hides, so await the result before sending it. For operations that
 * take no request it gives undefined.
 */
export interface Change {
  operation: Operation;
  /** Built from ids in the member's own lists. */
  requestOf: (ask: Ask) => unknown;
}

/** Omits what the sandbox doesn't read. */
const change = <Request>(
  operation: Operation<Request>,
  request?: Partial<Request> | ((ask: Ask) => Promise<Partial<Request>> | Partial<Request>),
): Change => ({ operation, requestOf: request instanceof Function ? request : () => request });

const contractId = 'C1001';
/**
 * A function, so the provider is looked up when a request is built and not while this module
 * loads.
 */
const doctor = () => providerNamed('Dr. Clara Winslow');
/**
 * The bytes are plain text, and only the type says PNG. It serves both as a legal document and as
 * the member's photo.
 */
const photo = new Blob(['a picture'], { type: 'image/png' });
/**
 * `as const` keeps 'MOB' as a literal type. Without it, the type would widen to string.
 */
const newNumber = { phoneNumber: '5552010199', phoneType: 'MOB' } as const;
const newAddress = { emailAddress: 'helper@example.com' };
/**
 * Goes with `newAddress` in one request and with `newNumber` in another. In `CHANGES`, the
 * requests to verify each of them come before the one with the code.
 */
const codeToVerify = '123456';
/**
 * Gives "pm_C1001_1". The entry that deletes a payment method names "pm_C1001_2" instead, so the
 * autopay entry after it doesn't refer to a method that was just deleted.
 */
const paymentMethodId = `pm_${contractId}_1`;
/**
 * Shared by the entries that delete and update a schedule. The update adds an amount to it.
 */
const autopay = { contractId, paymentScheduleId: `S-${contractId}` };

/**
 * The id of the first person in the member's friends and family, or an empty string if there is
 * none. Since the list is read anew on each call, a request built after a deletion doesn't reuse
 * an id from an earlier list.
 */
const friend = async (ask: Ask) =>
  (await answered(ask, team.getFriendsAndFamily, {})).data?.friendsAndFamily?.[0]?.id ?? '';

/**
 * Chooses whom to invite: the first dependent who isn't under 18. The invitation and its
 * repetition both use it, so they name the same person as long as the lists stay the same.
 */
const relative = async (ask: Ask) => {
  const { created = [], notCreated = [] } = (await answered(ask, account.getDependentsInfo, {})).data ?? {};
  // Those in `created` come first. Somebody without `isUnder18` counts as an adult, because
  // undefined is negated too.
  const adult = [...created, ...notCreated].find(({ isUnder18 }) => !isUnder18);
  return { userPartyId: adult?.relPartyId ?? '', userEmail: 'ben@example.com' };
};

/**
 * One item for a single payment of 5, due today. The quick payment and the payment in advance each
 * call this, so each asks for its own idempotency key. If the answer has no data, the key stays
 * undefined.
 */
const payment = async (ask: Ask): Promise<CaptureItem> => ({
  contractId,
  paymentMethodId,
  amountToPay: 5,
  nextScheduledDate: writtenDay(day()),
  frequency: 'ONCE',
  idempotencyKey: (await answered(ask, captures.getIdempotentKey)).data?.idempotencyKey,
});

/**
 * Books in the order that a member would: first a day, then a free time on that day. The hours
 * can't be asked for earlier, since their request is the chosen day.
 */
async function nurseCall(ask: Ask) {
  const { availableDates = [] } = (await answered(ask, careManagementOperations.getNurseSchedule)).data ?? {};
  // The last day offered, not the first. Without any days this is an empty string, and
  // `Date.parse` below turns it into NaN.
  const appointmentDate = availableDates.at(-1) ?? '';
  const hours = await answered(ask, careManagementOperations.getNurseHours, Date.parse(appointmentDate));
  // Times that are already taken are in the list too, so the first one marked as available is
  // chosen.
  const appointmentTime = hours.data?.scheduleTimes.find(({ available }) => available)?.time ?? '';
  const { phoneNumber } = newNumber;
  return {
    ...{ firstName: 'Ada', lastName: 'Sample', contractId, notes: '' },
    ...{ appointmentDate, appointmentTime, phoneNumber },
  };
}

/**
 * Appeals the first claim in the member's list, so the claim number is one that the sandbox itself
 * has given out. If the list is empty, the number is an empty string.
 */
async function appeal(ask: Ask): Promise<RequestOf<typeof appealOperations.getSubmitAppeal>> {
  const { data: [claim] = [] } = await answered(ask, claimOperations.getClaimsList, { range: [0, 0] });
  const memberDetails = { firstName: 'Ada', lastName: 'Sample', productName: '', contractNumber: contractId };
  const words = { type: '', generalComments: 'Please look again', serviceStartDate: '' };
  return {
    caseDetails: [{ case: { memberDetails, ...words, claimNumber: claim?.id ?? '', attachmentDetails: [] } }],
  };
}

/** A visit for Ada, unless `patient` names somebody else on her plan. */
export function visit(patient: object = { firstName: 'Ada' }) {
  // Prefers the first provider who takes bookings online, and falls back to the doctor whom the
  // other entries use.
  const provider = providers.find(({ booksOnline }) => booksOnline) ?? doctor();
  // Only the first free day counts. If there is none, or it has no slots, `timePreferences`
  // becomes an empty string.
  const [first] = freeDays(provider);
  // `patient` is spread last, so its fields win. `visit({ firstName: 'Ben' })` keeps the contract
  // C1001 and the empty `dob`, but names Ben. A patient passed without a first name gets an empty
  // one, not Ada's.
  return {
    npi: registered('1', provider.key),
    timePreferences: first?.timeSlots?.[0]?.ta ?? '',
    patientInfo: { contractId, dob: '', firstName: '', ...patient },
  };
}

/** All requests that change a member's plan, as Ada sends them for herself. */
export const CHANGES: readonly Change[] = [
  change(about.updateEthnicityRace, { request: [{ type: 'Race', selectedCode: '1' }] }),
  change(about.updateDisabilityInfo, { request: [{ code: 'Q14', selectedCode: '1' }] }),
  change(about.setLanguagePref, { preferenceSpoken: 'SPANISH' }),
  change(about.updatePreferencesInfo, [{ type: 'EOB', optIn: true }]),
  change(about.uploadLegalDocumentInfo, { profile: photo, documentName: 'Will.png', documentFamily: 'POA' }),
  change(about.deleteLegalDocumentInfo, { docId: 'poa' }),
  change(account.getPhoto, { profile: photo }),
  change(account.deletePhoto),
  change(account.inviteDependentsInfo, relative),
  change(account.resendInviteDependentsInfo, relative),
  change(account.deleteThirdPartyApps, async ask => ({
    id: (await answered(ask, account.getThirdPartyAppsInfo, {})).data?.apps?.[0]?.id ?? '',
  })),
  change(planning.postQuizResponse, { questionnaire: [] }),
  change(planning.postStandardChecklistResponse, { completedChecklist: [] }),
  change(appealOperations.getSubmitAppeal, appeal),
  change(appointmentOperations.appointmentSchedule, () => visit()),
  change(careLaunchpadOperations.postMTMOptOut, { instanceId: 'medicineReview' }),
  change(carePlanOperations.deleteCarePlanTask, { taskId: 'checkup', status: 'Dismissed' }),
  change(careManagementOperations.scheduleCall, nurseCall),
  change(team.putMyCareTeamUpdate, {
    friendsandfamily: {
      ...{ firstName: 'Nina', lastName: 'Hale', email: 'nina@example.com', phoneNum: '5552010199' },
      ...{ relationship: 'Sister', emergencyContact: false, privacySetting: 'view' },
    },
  }),
  change(team.updateCareTeam, async ask => {
    // `as const` keeps the literal type 'view', which would otherwise widen to string inside the
    // object.
    const privacySetting = 'view' as const;
    return { friendsandfamily: { relatedPartyId: await friend(ask), privacySetting } };
  }),
  change(team.deleteMyCareProfile, async ask => ({ id: await friend(ask) })),
  change(team.careTeamReSendInvite, async ask => ({ id: await friend(ask) })),
  change(team.getFavoriteProviderUpdate, () => ({ providerId: doctor().key })),
  change(team.deleteFavoriteProvider, () => ({ providerKey: doctor().key })),
  change(team.addHMO, () => ({
    ostrelcvProviderId: registered('C', doctor().key),
    requestEffectiveDate: nextStartWith(doctor()),
  })),
  change(team.addPPO, () => ({ providerId: doctor().key, effectiveDate: nextStartWith(doctor()) })),
  change(team.deletePPO, { id: 'T1' }),
  change(contact.getAddressUpdate, { type: 'mailingAddress', addressLine1: '1 Harbor Street' }),
  change(contact.getEmergencyContactDelete, async ask => ({ relatedPartyId: await friend(ask) })),
  change(contact.getOptInUpdate, { optInInd: true, type: 'EOB' }),
  change(contact.getVerifyEmailAddress, newAddress),
  change(contact.getResendVerifyEmailAddress, newAddress),
  change(contact.getVerifyEmailAddressCode, { ...newAddress, codeToVerify }),
  change(contact.getVerifyMobileNumber, newNumber),
  change(contact.getResendVerifyMobileNumber, newNumber),
  change(contact.getVerifyMobileNumberCode, { ...newNumber, codeToVerify }),
  change(documentOperations.requestEoc, {}),
  change(idCardOperations.getIdCardByMail, { AddressLine1: '12 Harbor Street' }),
  change(onboardingOperations.postHRAQuestionarySubmitRequest, () => {
    // The defaults cover an empty survey: the id is then an empty string, and there are no answers
    // to map.
    const [{ questionId = '', answers = [] } = {}] = surveyQuestions;
    // Answers the first question with its first answer. `slice` gives an empty list when there are
    // no answers, where reading index 0 would give undefined.
    return { questionId, answerIds: answers.slice(0, 1).map(({ answerId }) => answerId) };
  }),
  change(captures.getQuickPayConfirmation, async ask => ({ quickPayData: [await payment(ask)] })),
  change(captures.getPayInAdvanceConfirmation, async ask => ({ payAdvData: [await payment(ask)] })),
  change(payments.savePaymentMethod, () => ({
    ...{ contractId, addBank: false },
    paymentToken: keepToken({ brand: 'Visa', lastFour: '4242' }),
  })),
  change(payments.updatePaymentMethod, { contractId, paymentMethodId, priority: true }),
  change(payments.deletePayments, { contractId, paymentMethodId: `pm_${contractId}_2` }),
  change(payments.saveApo, { contractId, paymentMethodId }),
  change(paymentHistoryOperations.deletePaymentSchedule, autopay),
  change(paymentScheduleOperations.updateScheduledPayment, { ...autopay, amountToPay: 2 }),
  change(reviewOperations.getSubmitStarRating, () => ({ providerNumber: doctor().key, headline: 'Kind' })),
  change(rewards.putRewardsActivation),
  change(rewards.rewardsRedemption),
  change(rewards.updateCelebrations, { id: '1', celebrationType: null }),
  change(statementOperations.getTaxStatementsList, () => ({
    taxYear: String(lastTaxYear(new Date())),
    formId: '',
  })),
  change(preBillOperations.messageCenter),
  change(providerOperations.getSavedProvider, () => ({ providerKey: doctor().key })),
  change(providerOperations.getUnSavedProvider, () => ({ providerKey: doctor().key })),
  change(compose.sendMessage, { message: 'Hello', subject: '', topic: '', uploadFileMetadata: [] }),
  change(compose.postSaveDraftMessage, { message: 'Hello', status: 'open' }),
];
