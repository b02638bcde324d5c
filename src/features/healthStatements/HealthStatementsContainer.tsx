/*
 * Hosts the statement pages in the 'legacy' layout for members with the `getOrvStatus` flag, and
 * in 'frognew' for others.
 */
import { getOrvStatus } from '@/member/plan/contracts';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

const layoutOf = (root: object) => (getOrvStatus(root) ? 'legacy' : 'frognew');

export default function HealthStatementsContainer(link: LinkedLayout) {
  return <FeatureHost name="HealthStatements" layouts={layouts} link={link} layoutOf={layoutOf} />;
}
