import { careManagementOperations, type ScheduledCall } from '../../src/services/member/careManagement';
import { accountFor, hasGivenUp, isReachedAt, phoneOf, tenDigits } from '../account/books';
import { checkMayChange, countFor } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { hasEnded } from '../members/cover';
import { day, HOLIDAYS, workingDay } from '../members/days';
import { members } from '../members/members';
import {
  endingsOf,
  holdOpenPlan,
  languageOf,
  openDelegation,
  openPlan,
  ownerOf,
  seesIntimate,
} from '../members/openPlan';
import { checkPerson, peopleHelped, sees } from '../members/peopleSeen';
import { memoryOf } from '../memory';
import { sendNews } from '../post/news';
import { tellOfHelp } from '../post/tellOfHelp';
import { words } from '../words';

/** Menus and homes offer these calls to all members except those of dental plans. */
const hasNurse = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && !hasEnded(asking) && !plan.flags.isDentalOnly;
};

interface ArrangedCall extends ScheduledCall {
  /** The first name of the person on the plan whom the call is about. */
  about: string;
  /** Whether it was the member's own number then. They may have given it up since. */
  isOwn?: boolean;
  /** What `endingsOf` said when the number was entered. */
  endings?: string;
  /** Whether a helper has arranged it, and not the member. */
  isHelpers?: boolean;
}

/** Some members already have a call, in a week. Calls are the same in all plans of a member. */
const arrangedFor = (asking: Asking): ArrangedCall[] =>
  memoryOf(ownerOf(asking)).get('nurseCalls', () =>
    openPlan(asking)?.flags.isDsnp
      ? [
          {
            appointmentId: '1',
            appointmentDate: workingDay(7),
            appointmentTime: '1:30 PM',
            phoneNumber: phoneOf(ownerOf(asking)),
            about: ownerOf(asking).firstName,
            isOwn: true,
          },
        ]
      : [],
  );

/**
 * Nurses talk about somebody's health. Once somebody's help has ended, calls to a number that isn't the member's go to the
 * member's own: this person may answer at the other one, whoever entered it. The member is told, and may choose it again.
 */
function arrangedNow(asking: Asking) {
  const calls = arrangedFor(asking);
  const owner = ownerOf(asking);
  const now = endingsOf(owner);
  const helped = peopleHelped(asking).map(({ firstName }) => firstName);
  for (const call of calls) {
    const mayBeTheirs = !call.isOwn && call.endings !== now && helped.includes(call.about);
    if (!(call.isOwn || mayBeTheirs) || isReachedAt(owner, call.phoneNumber)) continue;
    if (mayBeTheirs) sendNews(owner, 'callMoved');
    Object.assign(call, { phoneNumber: phoneOf(owner), isOwn: true });
  }
  return calls;
}

/** Moves the calls of all members. The nurse could call before the member opens the plan again. */
export function endCalls() {
  for (const member of members.filter(one => memoryOf(one).has('nurseCalls')))
    for (const { contract } of member.plans)
      arrangedNow({ member, memory: holdOpenPlan(memoryOf(member).in(''), contract) });
}

/**
 * Members may want to be called where their helpers don't reach them. A helper's own number is hidden too, because they
 * could enter guesses as theirs.
 */
function shown(asking: Asking, call: ArrangedCall): ScheduledCall {
  const { appointmentId, appointmentDate, appointmentTime, phoneNumber, isHelpers } = call;
  const owner = ownerOf(asking);
  const isHidden = openDelegation(asking) && !isHelpers && !isReachedAt(owner, phoneNumber);
  const hidden = words(`the number that ${owner.firstName} chose`, `número que eligió ${owner.firstName}`);
  return {
    appointmentId,
    appointmentDate,
    appointmentTime,
    phoneNumber: isHidden ? hidden[languageOf(asking)] : phoneNumber,
  };
}

function callsOf(asking: Asking): ScheduledCall[] {
  if (!seesIntimate(asking)) return [];
  const isSeen = sees(asking);
  return arrangedNow(asking)
    .filter(({ about }) => isSeen(about))
    .map(call => shown(asking, call));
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
const daysOffered = () => Array.from({ length: WEEKS * 7 }, (_, place) => day({ days: place + 1 }));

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
    return {
      data: {
        holidays: [0, 1].flatMap(years =>
          HOLIDAYS.map(date => ({ date: `${day({ years }).slice(0, 4)}-${date}` })),
        ),
        availableDates: daysOffered(),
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
    const entered = tenDigits(call.request.phoneNumber);
    if (!daysOffered().includes(appointmentDate)) throw refuse(400, 'Nurses don’t call on this day');
    const about = call.request.firstName;
    const owner = ownerOf(call);
    const all = arrangedNow(call);
    // A new call replaces the earlier one about the same person, whose time is free again.
    const earlier = all.find(other => other.about === about);
    const isByHelper = openDelegation(call) !== undefined;
    // The app only shows the next call, and a helper's must not take the place of the member's own.
    if (isByHelper && about !== owner.firstName) throw refuse(403, 'Helpers arrange calls about the member');
    // Helpers can move a call that the member has arranged, but not answer it instead of them.
    const isMoved = isByHelper && earlier && !earlier.isHelpers && earlier.appointmentDate >= day();
    const called = hasGivenUp(owner, entered) ? phoneOf(owner) : entered;
    const phoneNumber = isMoved ? earlier.phoneNumber : called;
    const arranged: ArrangedCall = {
      appointmentId: `${Date.now()}`,
      appointmentDate,
      appointmentTime,
      phoneNumber,
      about,
      isOwn: isReachedAt(owner, phoneNumber),
      endings: endingsOf(owner),
      isHelpers: isByHelper && !isMoved,
    };
    const slot = timesOn(appointmentDate).find(({ time }) => time === appointmentTime);
    if (!slot?.available && !(earlier && slotOf(earlier) === slotOf(arranged)))
      throw refuse(400, 'This time is taken');
    countFor(call, 'calls');
    if (earlier) taken().delete(slotOf(earlier));
    taken().add(slotOf(arranged));
    memoryOf(owner).set('nurseCalls', [arranged, ...all.filter(other => other !== earlier)]);
    tellOfHelp(call, 'callByHelper');
    return { data: shown(call, arranged) };
  },
});
