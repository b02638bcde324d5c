import { careManagementOperations, type ScheduledCall } from '../../src/services/member/careManagement';
import type { FriendsAndFamilyMember } from '../../src/services/member/careTeamRecords';
import { accountFor, isReachedAt, phoneOf, tenDigits } from '../account/books';
import { checkMayChange, countFor } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { actsFor, helperAt, stillHelps } from '../care/team/invitations';
import { hasEnded } from '../members/cover';
import { day, HOLIDAYS, isDay, isHoliday, workingDay } from '../members/days';
import type { DemoMember } from '../members/members';
import { openDelegation, openPlan, ownerOf, planMemory, seesIntimate } from '../members/openPlan';
import { checkPerson, sees } from '../members/peopleSeen';
import { memoryOf } from '../memory';

/** Menus and homes offer these calls to all members except those of dental plans. */
const hasNurse = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && !hasEnded(asking) && !plan.flags.isDentalOnly;
};

/** Nurses don't call at weekends or on holidays. */
const callDay = (days: number): string =>
  isHoliday(workingDay(days)) ? callDay(days + 1) : workingDay(days);

interface ArrangedCall extends ScheduledCall {
  /** The first name of the person on the plan whom the call is about. */
  about: string;
  /** Whether it was the member's own number then. They may have given it up since. */
  isOwn?: boolean;
  /** The person who entered the phone number, if it wasn't the member. */
  helper?: DemoMember;
  /** The helper whose number it is, whoever entered it. */
  reached?: FriendsAndFamilyMember;
}

/** Some members already have a call, in a week. */
const arrangedFor = (asking: Asking): ArrangedCall[] =>
  planMemory(asking).get('nurseCalls', () =>
    openPlan(asking)?.flags.isDsnp
      ? [
          {
            appointmentId: '1',
            appointmentDate: callDay(7),
            appointmentTime: '1:30 PM',
            phoneNumber: phoneOf(ownerOf(asking)),
            about: ownerOf(asking).firstName,
          },
        ]
      : [],
  );

/**
 * Nurses talk about somebody's health. A call goes to the member's own number if the one that was entered is theirs no
 * longer, or was entered by a helper who may not do this any more, or is that of somebody who no longer helps.
 */
function callsOf(asking: Asking): ScheduledCall[] {
  if (!seesIntimate(asking)) return [];
  const owner = ownerOf(asking);
  const isSeen = sees(asking);
  return arrangedFor(asking)
    .filter(({ about }) => isSeen(about))
    .map(({ about: _about, isOwn, helper, reached, ...call }) => {
      const isGivenUp =
        isOwn || (helper && !actsFor(helper, owner, 'edit')) || (reached && !stillHelps(owner, reached));
      return isGivenUp && !isReachedAt(owner, call.phoneNumber)
        ? { ...call, phoneNumber: phoneOf(owner) }
        : call;
    });
}

/** All members share the nurses' calendar. Its entries look like "2026-12-29 9:00 AM". */
const taken = () => memoryOf({ userId: 'nurses' }).get('taken', () => new Set<string>());

export const TIMES = [
  '9:00 AM',
  '10:00 AM',
  '11:00 AM',
  '12:00 PM',
  '1:30 PM',
  '2:00 PM',
  '3:00 PM',
  '4:00 PM',
];
const WEEKS = 4;

const isBusy = (date: string, place: number) => (Number(date.slice(-2)) + place) % 4 === 0;
const timesOn = (date: string) =>
  TIMES.map((time, place) => ({ time, available: !isBusy(date, place) && !taken().has(`${date} ${time}`) }));
const slotOf = ({ appointmentDate, appointmentTime }: ScheduledCall) =>
  `${appointmentDate} ${appointmentTime}`;

function mustMayArrange(asking: Asking) {
  checkMayChange(asking);
  if (!hasNurse(asking)) throw refuse(403, 'This plan has no such calls');
}

answer(careManagementOperations, {
  getCareEligibility: call => ({ data: { isEligible: hasNurse(call) } }),
  getCareAccessCode: () => ({}),
  getScheduledCalls: call => ({ data: callsOf(call) }),
  getNurseSchedule: call => {
    mustMayArrange(call);
    const days = Array.from({ length: WEEKS * 7 }, (_, place) => day({ days: place + 1 }));
    return {
      data: {
        holidays: [0, 1].flatMap(years =>
          HOLIDAYS.map(date => ({ date: `${day({ years }).slice(0, 4)}-${date}` })),
        ),
        availableDates: days,
        memberPhoneNumbers: accountFor(call).contacts.flatMap(({ type, value }) =>
          value && type !== 'email'
            ? [
                {
                  fullNumber: value,
                  telephoneTypeCode: type === 'home' ? ('HOM' as const) : ('MOB' as const),
                },
              ]
            : [],
        ),
        scheduleTimes: TIMES.map(time => ({ time, available: true })),
      },
    };
  },
  getNurseHours: ({ request }) => {
    const date = new Date(Number(request.date)).toISOString().slice(0, 10);
    return { data: { scheduleTimes: timesOn(date) } };
  },
  scheduleCall: call => {
    mustMayArrange(call);
    checkPerson(call, call.request);
    const { appointmentDate, appointmentTime } = call.request;
    const phoneNumber = tenDigits(call.request.phoneNumber);
    if (!isDay(appointmentDate)) throw refuse(400, 'No such day');
    const arranged = { appointmentId: `${Date.now()}`, appointmentDate, appointmentTime, phoneNumber };
    const about = call.request.firstName;
    const all = arrangedFor(call);
    const others = all.filter(other => other.about !== about);
    const earlier = all.filter(other => other.about === about).map(slotOf);
    const slot = timesOn(appointmentDate).find(({ time }) => time === appointmentTime);
    if (!slot?.available && !earlier.includes(slotOf(arranged))) throw refuse(400, 'This time is taken');
    countFor(call, 'calls');
    // A new call replaces the earlier one about the same person, whose time is free again.
    for (const time of earlier) taken().delete(time);
    taken().add(slotOf(arranged));
    // If the member moves a call, the form still has its number, which may be a helper's.
    const known = all.filter(before => before.phoneNumber === phoneNumber);
    const helper = openDelegation(call) ? call.member : known.find(before => before.helper)?.helper;
    const reached = known.find(before => before.reached)?.reached ?? helperAt(ownerOf(call), phoneNumber);
    const isOwn = known.some(before => before.isOwn) || isReachedAt(ownerOf(call), phoneNumber);
    planMemory(call).set('nurseCalls', [{ ...arranged, about, isOwn, helper, reached }, ...others]);
    return { data: arranged };
  },
});
