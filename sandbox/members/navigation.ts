import type { NavigationItem, NavigationKeys } from '../../src/services/member/configuration';

export const tabItems = ['home', 'findCare', 'messages', 'support', 'account'].map(key => ({ key }));

const link = (key: string, title: string): NavigationItem => ({
  key,
  title,
  link: '',
  type: 'link',
  disclaimer: false,
});
const group = (key: string, title: string, ...subNav: NavigationItem[]): NavigationItem => ({
  key,
  title,
  link: '',
  subNav,
});

export const navigation: NavigationItem[] = [
  group(
    'myPlan',
    'My Plan',
    group(
      'coverage',
      'Coverage',
      link('idCard', 'Member ID card'),
      link('benefits', 'Benefits'),
      link('deductibles', 'Plan spending'),
    ),
    group('bills', 'Claims and bills', link('claims', 'Claims'), link('Payments', 'Payments')),
    group(
      'papers',
      'Documents',
      link('documentsAndForms', 'Documents and forms'),
      link('taxStatements', 'Tax statements'),
    ),
  ),
  group(
    'myCare',
    'My Care',
    group('doctors', 'Doctors', link('findCare', 'Find care'), link('careTeam', 'Care team')),
    group('health', 'Your health', link('rewardsCenter', 'Rewards'), link('careManagement', 'Call a nurse')),
  ),
];

const key = (mainKey: string, ...relativeKeys: string[]) => ({ mainKey, relativeKeys, componentRoutes: [] });

export const navigationKeys: NavigationKeys = {
  keys: [
    key('idCard', 'memberIdCard'),
    key('benefits'),
    key('deductibles', 'planSpending'),
    key('claims', 'appeals', 'authorizations'),
    key('Payments', 'payments'),
    key('documentsAndForms', 'documents'),
    key('taxStatements'),
    key('findCare'),
    key('careTeam'),
    key('rewardsCenter', 'rewards'),
    key('careManagement'),
    key('messageCenter', 'messages'),
    key('SupportScreen', 'support'),
    key('myAccount', 'account'),
  ],
};
