import { detailPages } from '@/features/profile/screens';
import type { Load } from '@/native/page/useCode';

type Pages = Readonly<Record<string, Load>>;

/** The pages behind the categories of the account's menu, by their keys. They draw no header of their own. */
const pages: Pages = {
  communicationPreference: () => import('../consents/CommunicationPreference'),
  dataSharing: () => import('../sharing/DataSharing'),
  dependents: () => import('../dependents/Dependents'),
  ...detailPages,
};

const digital: Pages = { ...pages, dataSharing: () => import('../digital/OutsideApps') };

export const pagesOf = (layout: string) => (layout === 'digital' ? digital : pages);
