import { detailPages } from '@/features/profile/screens';
import type { Load } from '@/native/page/useCode';

type Pages = Readonly<Record<string, Load>>;

/** The pages of the account's categories, by key. They have no headers of their own. */
const pages: Pages = {
  communicationPreference: () => import('../consents/CommunicationPreference'),
  dataSharing: () => import('../sharing/DataSharing'),
  dependents: () => import('../dependents/Dependents'),
  ...detailPages,
};

const digital: Pages = { ...pages, dataSharing: () => import('../digital/OutsideApps') };

export const pagesOf = (layout: string) => (layout === 'digital' ? digital : pages);
