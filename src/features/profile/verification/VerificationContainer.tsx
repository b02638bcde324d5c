import { FeatureHost } from '@/module/FeatureHost';
import type { Layouts } from '@/module/FeatureModule';
import type { VerificationParams } from './EmailAndMobileVerification';

const layouts = {
  navreimagined: { emailAndMobileVerification: () => import('./EmailAndMobileVerification') },
} satisfies Layouts;

export default function VerificationContainer(params: VerificationParams) {
  return (
    <FeatureHost
      name="EmailAndMobileVerification"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'navreimagined'}
      params={{ ...params }}
    />
  );
}
