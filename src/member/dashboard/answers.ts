import type { MemberConfiguration, NavigationItem } from '@/services/member/configuration';
import { getRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { standardFailure } from '@/slices/answers';

/** For failures on the home: the message is empty, because each screen says itself what is missing. */
export const wordlessFailure = (response: ServiceResponse) => standardFailure(response, '');

const SUPPORT: NavigationItem = {
  key: 'SupportScreen',
  link: '/SupportScreen',
  type: 'link',
  title: 'Support',
  disclaimer: false,
  subNav: [],
};

/** The older platform still lists a chat that no longer exists. Support replaces it. */
export function withSupportForChat(configuration: MemberConfiguration): MemberConfiguration {
  const { navigation } = configuration.data ?? {};
  if (getRoute() !== 'legacy' || !navigation?.some(({ key }) => key === 'chatView')) return configuration;
  const others = navigation.filter(({ key }) => key !== 'chatView');
  return { ...configuration, data: { ...configuration.data, navigation: [...others, SUPPORT] } };
}
