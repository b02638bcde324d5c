/*
 * Shows the details of one appeal in tabs, using what useAppeal returns.
 */
import { Details } from '../details/Details';
import { useAppeal } from '../details/useAppeal';

export default function AppealDetail({ claimId }: { claimId: string }) {
  return <Details {...useAppeal(claimId)} inTabs />;
}
