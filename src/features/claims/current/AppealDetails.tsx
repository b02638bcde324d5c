/*
 * Shows one appeal by handing what useAppeal gives for its id to the shared Details.
 */
import { Details } from '../details/Details';
import { useAppeal } from '../details/useAppeal';

export default function AppealDetails({ id }: { id: string }) {
  return <Details {...useAppeal(id)} />;
}
