import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getHmoOrPpo } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { digitsOf } from '@/format/digits';
import { fullName, type Named } from '@/format/people';
import { dashboard } from '@/member/dashboard';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type {
  FriendsAndFamilyInvitation,
  FriendsAndFamilyMember,
  FriendsAndFamilyUpdate,
} from '@/services/member/careTeamRecords';
import type { StandardFailure } from '@/slices/call';
import { ask } from '@/slices/flowMiddleware';
import { fill, type With } from '@/texts/fill';

const { actions } = myCareTeam;

type Invitation = FriendsAndFamilyInvitation['friendsandfamily'];
/** Only existing caregivers can be made emergency contacts, or stop being one. */
type Shared = Omit<Invitation, 'emergencyContact' | 'expirationDate'> &
  Pick<FriendsAndFamilyUpdate['friendsandfamily'], 'emergencyContact' | 'expirationDate'>;

interface Sharing {
  /** The person to change. Without one, a new person is invited. */
  friend?: FriendsAndFamilyMember;
  name: string;
  isWritten: boolean;
  succeeded: () => void;
}

const isSameName = (one: Named, other?: Named) =>
  fullName(one).toLowerCase() === fullName(other).toLowerCase();

/** For values that may have been changed on another device since. */
const ifChanged = <Value>(now: Value, before: unknown) => (now === before ? undefined : now);

type LastDay = Shared['expirationDate'];

/**
 * If the page hasn't changed the last day, an earlier one that was chosen on another device counts. If that isn't known, the
 * plan keeps the one that it has.
 */
function lastDayFor(shown: LastDay, before: LastDay, now: FriendsAndFamilyMember | undefined) {
  if (shown === undefined || shown !== (before ?? null)) return shown;
  return now && ([shown, now.expirationDate].filter(Boolean).sort()[0] ?? null);
}

/** Identifies the member whose caregivers are shown, for reloading them after changes. */
export function useWhose() {
  const plan = useSelector(getHmoOrPpo);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  return { partyId, plan };
}

/** Invites a person to see the member's plan, or changes their access. */
export function useSharing({ friend, name, isWritten, succeeded }: Sharing) {
  const texts = useTexts('careTeam');
  const store = useStore<object>();
  const { dispatch } = store;
  const whose = useWhose();
  const memberFirstName = useSelector(getMemberInfo)?.firstName;
  const [reason, setReason] = useState('');
  const named = (text: With<'name'>) => fill(text, { name });
  /** Reloads the lists, which show whether the change was made. */
  const lookAgain = () => {
    dispatch(actions.friendsAndFamilyRequest(whose));
    dispatch(actions.actionCareTeamRequest(whose));
  };
  const finish = () => {
    dispatch(actions.friendsAndFamilyRequest(whose));
    succeeded();
  };
  const invitation = {
    sent: named(texts.invitationSent),
    refused: named(texts.notSent),
    unknown: texts.inviteUnknown,
  };
  const change = {
    sent: named(texts.changed),
    refused: named(texts.notChanged),
    unknown: texts.changeUnknown,
  };
  /** The back end may send a reason. */
  const failed = (end: 'refused' | 'unknown', failure?: unknown) => {
    if (end === 'unknown') lookAgain();
    const { message = '' } = (failure ?? {}) as Partial<StandardFailure>;
    setReason(message === texts.oppsError ? '' : message);
  };
  const rulesWith = (words: typeof invitation) => ({
    words,
    succeeded: finish,
    failed,
    left: (end: keyof typeof words) => {
      lookAgain();
      showAlert({ message: words[end] });
    },
  });
  const loadFriends = async () => {
    const outcome = await ask(store, actions.friendsAndFamilyRequest(whose));
    const friends = outcome.ended === 'succeeded' ? outcome.answer?.data?.friendsAndFamily : undefined;
    return { friends, hasLeft: outcome.ended === 'void' };
  };
  const invited = useRef<Named>(undefined);
  const isListed = async () =>
    (await loadFriends()).friends?.some(other => isSameName(other, invited.current));
  const [isLooking, setLooking] = useState(false);
  const inviting = useSending(actions.changeUpdateCareTeamRequest, {
    ...rulesWith(invitation),
    isWritten: isWritten && !friend,
    isListed,
  });
  const changing = useSending(actions.careTeamUpdateRequest, {
    ...rulesWith(change),
    isWritten: isWritten && Boolean(friend),
  });

  const send = async (shared: Shared) => {
    if (!friend) {
      const { expirationDate, ...person } = shared;
      const friendsandfamily = {
        ...person,
        phoneNum: digitsOf(shared.phoneNum),
        emergencyContact: false,
        ...(expirationDate && { expirationDate }),
      };
      invited.current = person;
      return inviting.send({ friendsandfamily, ...whose });
    }
    // Their access may have been changed on another device.
    setLooking(true);
    const { friends, hasLeft } = await loadFriends();
    setLooking(false);
    if (hasLeft) return;
    const now = friends?.find(({ id }) => id === friend.id);
    return changing.send({
      friendsandfamily: {
        relatedPartyId: friend.id,
        // A right that was taken away elsewhere doesn't come back, but one that was given there ends.
        privacySetting:
          shared.privacySetting === 'view'
            ? 'view'
            : ifChanged(shared.privacySetting, friend.privacySettings),
        relationShip: shared.relationship || friend.relationship,
        role: friend.role,
        memberFirstName,
        delegateFirstName: shared.firstName || friend.firstName,
        delegateLastName: shared.lastName || friend.lastName,
        emergencyContact: shared.emergencyContact,
        expirationDate: lastDayFor(shared.expirationDate, friend.expirationDate, now),
      },
      ...whose,
    });
  };
  const words = friend ? change : invitation;
  return {
    ...(friend ? changing : inviting),
    ...(isLooking && { state: 'sending' as const, isResting: true }),
    words: { ...words, refused: reason || words.refused },
    send,
  };
}
