import { FeatureHost, type FeatureHostProps } from '@/module/FeatureHost';
import { layouts } from './screens';

/** Claims, appeals and authorizations, depending on the route. */
export function DigitalClaims(props: Omit<FeatureHostProps, 'name' | 'layouts'>) {
  return <FeatureHost name="Claims" layouts={layouts} {...props} />;
}
