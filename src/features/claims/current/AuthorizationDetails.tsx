/*
 * Shows one authorization by handing what useAuthorization gives for its id to the shared Details.
 */
import { Details } from '../details/Details';
import { useAuthorization } from '../details/useAuthorization';

export default function AuthorizationDetails({ id }: { id: string }) {
  return <Details {...useAuthorization(id)} />;
}
