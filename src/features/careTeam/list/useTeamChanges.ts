import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily, mayEdit } from '@/care/careTeam';
import { getPlanKind, withFavorite } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { getOrvStatus } from '@/member/contracts';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import type { CareTeamProvider, FriendsAndFamilyMember } from '@/services/member/careTeam';
import { ask } from '@/slices/flowMiddleware';
import { isOpenInvitation } from './FriendRow';
import { useRemoval } from './useRemoval';

const { actions } = myCareTeam;

export const keyOf = ({ providerKey, providerAddressKey, displayName }: CareTeamProvider) =>
  [providerKey ?? displayName, providerAddressKey].join(' ');

/** What the signed-in person may change in the team, each as a function to call, or nothing. */
export function useTeamChanges(isOwn: boolean) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const plan = useSelector(getPlanKind);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  /** Whose team is asked for anew after a change. */
  const whose = { partyId, plan };
  const isOrvStatus = useSelector(getOrvStatus);
  const mayManagePhysician = useSelector(
    (root: object) => mayEdit(root, 'managePcp') || mayEdit(root, 'editDelegate'),
  );
  const mayManagePlaces = useSelector((root: object) => mayEdit(root, 'manageCarePlace'));
  const mayManageFriends = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const { remove, isHere } = useRemoval();

  /** In an HMO a physician is changed, never left out. */
  const removePhysician = (physician: CareTeamProvider) => {
    const { relatedPartyId: id, displayName: name = '' } = physician;
    if (!isOwn || !mayManagePhysician || plan === 'HMO' || !id) return undefined;
    const request = actions.actionDeletePPORequest({ id, ...whose });
    return () => remove({ key: id, name, message: texts.removePhysician, request });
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
    // Search results must not go on calling it saved.
    const succeeded = () => {
      const flags = myCareTeam.read(store.getState()).favoriteProviderFlagArray;
      store.dispatch(actions.changeFavoriteProviderFlagArray(withFavorite(flags, provider, false)));
    };
    return () => remove({ key: keyOf(provider), name, message: texts.removeProvider, request, succeeded });
  };
  const removeFriend = (friend: FriendsAndFamilyMember) => {
    const { id, relationship = null, role = null } = friend;
    if (!isOwn || !mayManageFriends || !id) return undefined;
    const request = actions.deleteCareTeamRequest({ id, relationship, role, ...whose });
    const message = isOpenInvitation(friend) ? texts.removeInvitation : texts.removeFriend;
    return () => remove({ key: id, name: getfriendsFamily(friend).name, message, request });
  };
  const inviteAgain = (friend: FriendsAndFamilyMember) => {
    const { id } = friend;
    if (!isOwn || !mayInvite || !id || !isOpenInvitation(friend)) return undefined;
    return async () => {
      const outcome = await ask(
        store,
        actions.careTeamReSendInviteRequest({ id, plan, partyId: partyId ?? undefined }),
      );
      if (outcome.ended === 'void') return;
      const words = { succeeded: texts.invitationSent, refused: texts.notAllowed, failed: texts.notSent };
      showAlert({ message: words[outcome.ended].replace('[name]', getfriendsFamily(friend).name) });
    };
  };
  return { isHere, removePhysician, removeProvider, removeFriend, inviteAgain, mayManagePlaces, mayInvite };
}
