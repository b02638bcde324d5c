import { useStore } from 'react-redux';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getAccountLayout, linkedLayout } from './layoutRules';
import { layouts } from './screens';
import { useAccountData } from './useAccountData';

interface AccountParams extends LinkedLayout {
  /** What "myAccountDetailPages" shows, by the key of its category. Rights come with the member's configuration. */
  data?: { key: string; access?: boolean };
  title?: string;
  /** The category above it, which names the page where it has no title. */
  parentLabel?: string;
  /** Somebody acts for the member: their page is about the data they share. */
  perRepKey?: 'personalRep';
  comingFromMessageCenter?: boolean;
  /** The contact that the older "emailAndMobileVerification" asks to confirm. */
  selectedChildData?: { type: string; value?: string; verified?: boolean };
}

/** Who acts for somebody by law comes to see what that person shares. */
const SHARED = { screen: 'myAccountDetailPages', data: { key: 'dataSharing' } };

export default function AccountContainer({ perRepKey, ...given }: AccountParams) {
  const { layout, screen, ...params } = { ...given, ...(perRepKey && SHARED) };
  const { getState } = useStore<object>();
  useAccountData();
  return (
    <FeatureHost
      name="MyAccount"
      layouts={layouts}
      link={linkedLayout(getState(), { layout, screen })}
      layoutOf={getAccountLayout}
      params={params}
    />
  );
}
