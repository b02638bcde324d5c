import type { MemberConfiguration, NavigationItem } from '@/services/member/configuration';
import { getRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { standardFailure } from '@/slices/answers';

/** The home's failures that have no words of their own: each screen says what is missing. */
export const wordlessFailure = (response: ServiceResponse) => standardFailure(response, '');

const SUPPORT: NavigationItem = {
  key: 'SupportScreen',
  link: '/SupportScreen',
  type: 'link',
  title: 'Support',
  disclaimer: false,
  subNav: [],
};

/** The older platform still offers a chat that it no longer has: support takes its place. */
export function withSupportForChat(configuration: MemberConfiguration): MemberConfiguration {
  const { navigation } = configuration.data ?? {};
  if (getRoute() !== 'legacy' || !navigation?.some(({ key }) => key === 'chatView')) return configuration;
  const others = navigation.filter(({ key }) => key !== 'chatView');
  return { ...configuration, data: { ...configuration.data, navigation: [...others, SUPPORT] } };
}
