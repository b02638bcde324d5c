import { useDispatch, useSelector } from 'react-redux';
import { getPlanKind } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { Invitation } from './invitationChecks';

const { actions } = myCareTeam;

/** Sends an invitation, and leads back to the care team, where it then stands. */
export function useInvite({ firstName, lastName, ...rest }: Invitation, access: 'view' | 'edit') {
  const texts = useTexts('careTeam');
  const dispatch = useDispatch();
  const { pop } = useModule();
  const plan = useSelector(getPlanKind);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const name = `${firstName} ${lastName}`;
  const sent = texts.invitationSent.replace('[name]', name);
  const refused = texts.notSent.replace('[name]', name);
  const sending = useSending(actions.changeUpdateCareTeamRequest, {
    isWritten: [firstName, lastName, ...Object.values(rest)].some(Boolean),
    words: { sent, refused, unknown: texts.inviteUnknown },
    succeeded: () => {
      dispatch(actions.actionCareTeamRequest({ partyId, plan }));
      pop();
      showAlert({ message: sent });
    },
  });
  const send = () =>
    sending.send({
      friendsandfamily: { firstName, lastName, ...rest, emergencyContact: false, privacySetting: access },
      partyId,
    });
  return { ...sending, send, refused };
}
