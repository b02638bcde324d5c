import type { MemberFlags, NavigationKeys } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import { discountsPage } from './brandOf';
import { group, page, site } from './navigationItems';

export const tabItems = ['home', 'findCare', 'messages', 'support', 'account'].map(key => ({ key }));

const idCard = page('idCard', 'ID card', 'Tarjeta de miembro');
const benefits = page('benefits', 'Benefits', 'Beneficios');
const deductibles = page('deductibles', 'Plan spending', 'Gastos del plan');
/** The same by person, with what the plan's editors say about it. */
const planActivity = page('accumwiseDeductibles', 'Plan spending', 'Gastos del plan');
const claims = page('claims', 'Claims', 'Reclamaciones');
const appeals = page('appeals', 'Appeals', 'Apelaciones');
const authorizations = page('authorizations', 'Prior authorizations', 'Autorizaciones previas');
const findCare = page('findCare', 'Find care', 'Buscar atención');

const papers = page('documentsAndForms', 'Documents and forms', 'Documentos y formularios');

/** The home's quick links: a section, its groups, and what they lead to. */
const quickLinks = ({ isGroup, isDentalOnly }: MemberFlags) => [
  group(
    'myPlan',
    'My plan',
    'Mi plan',
    group('coverage', 'Coverage', 'Cobertura', idCard, benefits, isGroup ? planActivity : deductibles),
    group(
      'bills',
      'Claims and bills',
      'Reclamaciones y pagos',
      claims,
      appeals,
      authorizations,
      page('Payments', 'Payments', 'Pagos'),
      page('hsa', 'Health savings', 'Ahorros para la salud'),
    ),
    group(
      'papers',
      'Documents',
      'Documentos',
      papers,
      page('healthStatements', 'Health statements', 'Resúmenes de salud'),
      page('taxStatements', 'Tax statements', 'Documentos de impuestos'),
    ),
  ),
  group(
    'myCare',
    'My care',
    'Mi atención',
    group(
      'doctors',
      'Doctors and medicines',
      'Médicos y medicinas',
      findCare,
      page('careTeam', 'Care team', 'Mi equipo médico'),
      page('caregiver', 'Caregivers', 'Personas que le ayudan'),
      page('pharmacyResources', 'Your medicines and your plan', 'Sus medicinas y su plan'),
      page('dentalEducation', 'Your teeth and your plan', 'Sus dientes y su plan'),
      site('myPrescriptions', 'https://example.com/pharmacy', 'My medicines', 'Mis medicinas'),
    ),
    group(
      'health',
      'Your health',
      'Su salud',
      // Dental plans have none of these.
      ...(isDentalOnly
        ? []
        : [
            page('careLaunchpad', 'Health center', 'Centro de salud'),
            page('rewardsCenter', 'Rewards', 'Recompensas'),
            page('careManagement', 'Talk to a nurse', 'Hablar con una enfermera'),
          ]),
      site('discountPrograms', discountsPage, 'Discounts for members', 'Descuentos'),
    ),
  ),
];

/** The older platform's tabs, the home first. */
const olderTabs = [
  page('home', 'Home', 'Inicio'),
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
    page('myAccount', 'My account', 'Mi cuenta'),
  ),
  group(
    'myHealth',
    'My health',
    'Mi salud',
    page('careTeam', 'Care team', 'Mi equipo médico'),
    page('messageCenter', 'Messages', 'Mensajes'),
    page('rewardsCenter', 'Rewards', 'Recompensas'),
  ),
  page('findCare', 'Find care', 'Buscar'),
  page('chatView', 'Chat', 'Chat'),
];

export const navigationOf = (hasTabItems: boolean, language: Language, flags: MemberFlags) =>
  (hasTabItems ? quickLinks(flags) : olderTabs).map(item => item(language));

/** Pages of one feature that links know by keys of their own. */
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
