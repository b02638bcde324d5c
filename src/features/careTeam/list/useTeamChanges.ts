import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily, mayEdit } from '@/care/careTeam';
import { withFavorite } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import type { CareTeamProvider, FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { isOpenInvitation } from '../share/invitations';
import { useInviteAgain } from '../share/useInviteAgain';
import { useWhose } from '../share/useSharing';
import type { useCareTeam } from './useCareTeam';
import { keyOf, useRemoval } from './useRemoval';

const { actions } = myCareTeam;

/** The changes that the signed-in person may make to the team, as functions. They are undefined if not allowed. */
export function useTeamChanges(isOwn: boolean, tell: (message: string) => void) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { changeNotKnown } = useTexts('general');
  /** Identifies the team to reload after a change. */
  const whose = useWhose();
  const isOrvStatus = useSelector(getOrvStatus);
  const mayManagePhysician = useSelector((root: object) => mayEdit(root, 'managePcp'));
  const mayUpdatePhysician = useSelector((root: object) => mayEdit(root, 'pcp'));
  const mayManagePlaces = useSelector((root: object) => mayEdit(root, 'manageCarePlace'));
  const mayManageFriends = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const { remove, isHere } = useRemoval(tell);
  const resend = useInviteAgain((friend, end) => {
    const { name } = getfriendsFamily(friend);
    const words = {
      succeeded: texts.invitationSent,
      refused: texts.notAllowed,
      failed: texts.notSent,
      unknown: changeNotKnown,
    };
    const message = fill(words[end], { name });
    if (end === 'succeeded') tell(message);
    else showAlert({ message });
  });

  /** In an HMO, a physician can be replaced, but not removed. */
  const removePhysician = (physician: CareTeamProvider) => {
    const { relatedPartyId: id, displayName: name = '' } = physician;
    if (!isOwn || !(mayManagePhysician || mayManageFriends) || whose.plan === 'HMO' || !id) return undefined;
    const request = actions.actionDeletePPORequest({ id, ...whose });
    return () =>
      remove({ key: id, name, message: texts.removePhysician, request, event: 'delete PPO PCP scenario' });
  };
  const removeProvider = (provider: CareTeamProvider) => {
    const { providerKey = '', providerAddressKey = '', displayName: name = '' } = provider;
    if (!isOwn || !mayManagePlaces) return undefined;
    const request = actions.deleteFavoriteProviderRequest({
      ...whose,
      isOrvStatus,
      providerKey,
      providerAddressKey,
    });
    // Updates the search results, which would otherwise still show the provider as saved.
    const succeeded = () => {
      const flags = myCareTeam.read(store.getState()).favoriteProviderFlagArray;
      store.dispatch(actions.changeFavoriteProviderFlagArray(withFavorite(flags, provider, false)));
    };
    const event = 'delete Favorite provider scenario';
    return () =>
      remove({ key: keyOf(provider), name, message: texts.removeProvider, request, event, succeeded });
  };
  const removeFriend = (friend: FriendsAndFamilyMember) => {
    const { id, relationship = null, role = null } = friend;
    if (!isOwn || !mayManageFriends || !id) return undefined;
    const request = actions.deleteCareTeamRequest({ id, relationship, role, ...whose });
    // They may already help by an earlier invitation, which stays.
    const done = isOpenInvitation(friend) ? texts.removeInvitation : undefined;
    const message = done ?? texts.removeFriend;
    const { name } = getfriendsFamily(friend);
    return () => remove({ key: id, name, message, done, request, event: 'delete scenario' });
  };

  return {
    /** The team without the entries that were just removed. */
    leftOf: ({ physicians, doctors, places, friends }: ReturnType<typeof useCareTeam>) => ({
      physicians: physicians.filter(({ relatedPartyId = '' }) => isHere(relatedPartyId)),
      doctors: doctors.filter(doctor => isHere(keyOf(doctor))),
      places: places.filter(place => isHere(keyOf(place))),
      friends: friends.filter(({ id = '' }) => isHere(id)),
    }),
    removePhysician,
    removeProvider,
    removeFriend,
    inviteAgain: (friend: FriendsAndFamilyMember) => (isOwn ? resend(friend) : undefined),
    // Outside HMOs, only the member can choose a physician.
    mayChoosePhysician: (isOwn || whose.plan === 'HMO') && (mayManagePhysician || mayUpdatePhysician),
    mayManagePlaces: isOwn && mayManagePlaces,
    mayInvite: isOwn && mayInvite,
  };
}
