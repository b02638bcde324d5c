import { useStore } from 'react-redux';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getAccountLayout, linkedLayout } from './layoutRules';
import { layouts } from './screens';
import { useAccountData } from './useAccountData';

interface AccountParams extends LinkedLayout {
  /** The category that "myAccountDetailPages" shows, by its key. Its rights come from the member's configuration. */
  data?: { key: string; access?: boolean };
  /** The question on that page that is open from the start, or "address" for the form to change it. */
  asked?: string;
  title?: string;
  /** The parent category, whose name is the page's title if it has none of its own. */
  parentLabel?: string;
  /** Set if somebody acts for the member, in which case the page is about data sharing. */
  perRepKey?: 'personalRep';
  comingFromMessageCenter?: boolean;
  /** The contact that the older "emailAndMobileVerification" asks the member to confirm. */
  selectedChildData?: { type: string; value?: string; verified?: boolean };
}

/** Legal representatives are taken to the data that the member shares. */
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
