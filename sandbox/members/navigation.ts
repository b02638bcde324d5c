import type { MemberFlags, NavigationKeys } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import { discountsPage } from './brandOf';
import { group, namedPage, page, pageGroup, site } from './navigationItems';

export const tabItems = ['home', 'findCare', 'messages', 'support', 'account'].map(key => ({ key }));

const idCard = page('idCard');
const benefits = page('benefits');
const deductibles = page('deductibles');
/** The same by person, with texts by the plan's editors. */
const planActivity = page('planActivity', 'accumwiseDeductibles');
const claims = page('claims');
const appeals = page('appeals');
const authorizations = page('authorizations');
const findCare = page('findCare');

const papers = page('documentsAndForms');

/** The quick links on the home, in sections and groups. */
const quickLinks = ({ isGroup, isDentalOnly, isMedSupp, isInactive }: MemberFlags, seesIntimate: boolean) => [
  pageGroup(
    'myPlan',
    group('coverage', 'Coverage', 'Cobertura', idCard, benefits, isGroup ? planActivity : deductibles),
    group(
      'bills',
      'Claims and bills',
      'Reclamaciones y pagos',
      claims,
      appeals,
      authorizations,
      page('Payments'),
      page('hsa'),
    ),
    group(
      'papers',
      'Documents',
      'Documentos',
      papers,
      page('healthStatements'),
      ...(isDentalOnly ? [] : [page('taxStatements')]),
    ),
  ),
  pageGroup(
    'myCare',
    group(
      'doctors',
      'Doctors and medicines',
      'Médicos y medicinas',
      findCare,
      page('careTeam'),
      namedPage('caregiver', 'Caregivers', 'Personas que le ayudan'),
      ...(isDentalOnly || isInactive
        ? []
        : [namedPage('pharmacyResources', 'Your medicines and your plan', 'Sus medicinas y su plan')]),
      ...(isMedSupp || isInactive
        ? []
        : [namedPage('dentalEducation', 'Your teeth and your plan', 'Sus dientes y su plan')]),
      ...(isDentalOnly || isMedSupp || isInactive || !seesIntimate
        ? []
        : [site('myPrescriptions', 'https://example.com/pharmacy', 'My medicines', 'Mis medicinas')]),
    ),
    group(
      'health',
      'Health',
      'Salud',
      // Dental plans don't have any of these.
      ...(isDentalOnly ? [] : [page('careLaunchpad'), page('rewardsCenter')]),
      // Those who may only look can't schedule a call.
      ...(isDentalOnly || !seesIntimate ? [] : [page('careManagement')]),
      ...(isInactive ? [] : [site('discountPrograms', discountsPage, 'Discounts for members', 'Descuentos')]),
    ),
  ),
];

/** The tabs of the older platform, starting with the home. */
const olderTabs = [
  namedPage('home', 'Home', 'Inicio'),
  group(
    'coverage',
    'Coverage',
    'Cobertura',
    idCard,
    benefits,
    deductibles,
    claims,
    appeals,
    authorizations,
    papers,
    page('myAccount'),
  ),
  group('myHealth', 'My health', 'Mi salud', page('careTeam'), page('messageCenter'), page('rewardsCenter')),
  namedPage('findCare', 'Find care', 'Atención'),
  namedPage('chatView', 'Chat', 'Chat'),
];

export const navigationOf = (
  hasTabItems: boolean,
  language: Language,
  flags: MemberFlags,
  seesIntimate = true,
) => (hasTabItems ? quickLinks(flags, seesIntimate) : olderTabs).map(item => item(language));

/** Pages of one feature, for which links use other keys. */
const pathsOf = (routes: Readonly<Record<string, string>>) => ({
  relativeKeys: Object.keys(routes),
  componentRoutes: Object.entries(routes).map(([componentKey, route]) => ({ componentKey, route })),
});

const key = (mainKey: string, ...relativeKeys: string[]) => ({ mainKey, relativeKeys, componentRoutes: [] });

export const navigationKeys: NavigationKeys = {
  keys: [
    key('idCard', 'memberIdCard'),
    {
      ...key('benefits', 'dentalEducation', 'pharmacyResources'),
      componentRoutes: [
        { componentKey: 'dentalEducation', route: 'dentalEducation' },
        { componentKey: 'pharmacyResources', route: '/pharmacyResources' },
      ],
    },
    {
      mainKey: 'deductibles',
      relativeKeys: ['planSpending', 'accumwiseDeductibles', 'planBreakdown'],
      componentRoutes: [{ componentKey: 'planBreakdown', route: '/planBreakdown' }],
    },
    key('hsa', 'healthSavings'),
    key('claims'),
    key('appeals'),
    key('authorizations'),
    key('Payments', 'payments'),
    key('prebill', 'RenewMyPlan', 'RenewedMyPlan'),
    key('documentsAndForms', 'documents'),
    key('healthStatements'),
    key('taxStatements'),
    key('findCare'),
    key('careTeam'),
    key('caregiver', 'caregivers'),
    {
      mainKey: 'rewardsCenter',
      ...pathsOf({
        rewards: 'rewardsCenter',
        commercialRewards: 'rewardsCenter',
        rewardsRedemption: '/rewardsRedemption',
        myHealthyActivities: '/myHealthyActivities',
        rewardsHistory: '/rewardsHistory',
        HealthyVaskaRewards: 'healthyVaskaRewards',
      }),
    },
    {
      mainKey: 'careLaunchpad',
      ...pathsOf({
        careplan: '/careplan',
        healthAndWellness: '/healthAndWellness',
        conditionWellness: '/conditionWellness',
      }),
    },
    key('careManagement', 'careProgram'),
    key('assessments', 'assessment'),
    key('ageInHub', 'medicareEducation', 'medicareProduct', 'medicareResources', 'personalized_checklist'),
    key('messageCenter', 'messages'),
    key('SupportScreen', 'support'),
    key('myAccount', 'account'),
  ],
};
