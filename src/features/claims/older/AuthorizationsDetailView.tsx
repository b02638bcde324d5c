/*
 * Shows one authorization by handing everything that `useAuthorization` returns for the claim id
 * to the shared `Details`, with tabs on.
 */
import { Details } from '../details/Details';
import { useAuthorization } from '../details/useAuthorization';

const SERVICE_EVENT = [
  'authorizations detail scenario',
  'reading',
  'authorization sevices information',
] as const;

export default function AuthorizationsDetailView({ claimId }: { claimId: string }) {
  return <Details {...useAuthorization(claimId)} inTabs serviceEvent={SERVICE_EVENT} />;
}
