/*
 * Opens the claims feature at its authorizations, in the layout that the rules for appeals choose.
 */
import type { LinkedLayout } from '@/module/FeatureHost';
import { DigitalClaims } from './DigitalClaims';
import { getAppealsLayout } from './layoutRules';

export default function AuthorizationsContainer(link: LinkedLayout) {
  return <DigitalClaims link={link} layoutOf={getAppealsLayout} screen="authorizations" />;
}
