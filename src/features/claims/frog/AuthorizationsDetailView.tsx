/*
 * Shows one authorization in `Details`, spreading the hook's result into its props.
 */
import { Details } from '../details/Details';
import { useAuthorization } from '../details/useAuthorization';

export default function AuthorizationsDetailView({ claimId }: { claimId: string }) {
  return <Details {...useAuthorization(claimId)} inTabs />;
}
