import { detailPages } from '@/features/profile/screens';
import type { Load } from '@/module/Loaded';

/** The pages behind the categories of the account's menu, by their keys. They draw no header of their own. */
export const pages: Readonly<Record<string, Load>> = {
  communicationPreference: () => import('../consents/CommunicationPreference'),
  dataSharing: () => import('../sharing/DataSharing'),
  dependents: () => import('../dependents/Dependents'),
  ...detailPages,
};
