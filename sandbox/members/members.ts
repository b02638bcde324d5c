import type { Delegation } from '../../src/services/member/session';
import type { Words } from '../words';
import { day, newYear, startOfMonth, writtenDay } from './days';
import { type Plan, plan } from './plans';

export interface DemoMember {
  userId: string;
  /** Helps people to choose a demo member. */
  about: Words;
  firstName: string;
  memberNumber: string;
  birthDate: string;
  role: string[];
  plans: Plan[];
  /** Plans that only open on the web. */
  webPlans?: Plan[];
  /** The people whom this member helps, and the plan that opens for each. */
  actsFor?: { person: Partial<Delegation>; plan?: Plan; access?: 'edit' | 'view' }[];
  hasAccount?: false;
}

const adasPlan = plan(
  '1001',
  { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
  { isHMO: true, isACA: true, isApptScheduling: true },
);
const beasPlan = plan(
  '1002',
  { app: 'digital', segment: 'Medicare Over 65', planName: 'Sample Special Care HMO' },
  { medicare: true, isHMO: true, isDsnp: true, isIHD: true, isApptScheduling: true },
);
const dinasPlan = plan(
  '1004',
  {
    app: 'digital',
    segment: 'Small Group',
    grpBusClsCd: '01',
    planName: 'Sample Group PPO',
    principalRole: 'SPOUSE',
    effectiveDate: newYear(-1),
  },
  {
    isPPO: true,
    isGroup: true,
    isZerozuzPCP: true,
    isMyVaska: true,
    isApptScheduling: true,
    touAccepted: false,
  },
);

export const members: readonly DemoMember[] = [
  {
    userId: 'ada',
    about: { en: 'Individual plan', es: 'Plan individual' },
    firstName: 'Ada',
    memberNumber: 'KX1001',
    birthDate: '04/12/1988',
    role: ['MEM'],
    plans: [adasPlan],
  },
  {
    userId: 'bea',
    about: { en: 'Medicare, special-needs plan', es: 'Medicare, plan para necesidades especiales' },
    firstName: 'Bea',
    memberNumber: 'KX1002',
    birthDate: '09/30/1951',
    role: ['MEM'],
    plans: [beasPlan],
  },
  {
    userId: 'carl',
    about: {
      en: 'Medicare supplement, older platform',
      es: 'Plan suplementario de Medicare, plataforma anterior',
    },
    firstName: 'Carl',
    memberNumber: 'KX1003',
    birthDate: '01/17/1949',
    role: ['MEM'],
    plans: [
      plan(
        '1003',
        { app: 'legacy', segment: 'Medicare Over 65', planName: 'Sample Supplement' },
        { medicare: true, isMedSupp: true, isMedSuppAdvBD: true, isPHI: true },
      ),
    ],
  },
  {
    userId: 'dina',
    about: {
      en: 'Several plans, and two people who invited her',
      es: 'Varios planes, y dos personas que la invitaron',
    },
    firstName: 'Dina',
    memberNumber: 'KX1004',
    get birthDate() {
      return writtenDay(day({ years: -64, months: -6 }));
    },
    role: ['MEM'],
    plans: [
      dinasPlan,
      plan(
        '1014',
        { app: 'legacy', segment: 'Large Group', planName: 'Sample Retiree Plan' },
        { isEgwp: true, isASOGroup: true, isMPPorASOGroup: true },
      ),
      plan(
        '1024',
        {
          app: 'digital',
          segment: 'Individual',
          planInclude: 'Dental',
          planName: 'Sample Dental',
          effectiveDate: startOfMonth(1),
        },
        { isDentalOnly: true, isFuture: true, isApptScheduling: true },
        'PRE',
      ),
      plan(
        '1034',
        {
          ...dinasPlan.contract,
          hccId: 'KX1034',
          contractNumber: 'C1034',
          planId: 'PL1034',
          planName: 'Sample Group PPO, earlier',
          effectiveDate: newYear(-2),
          planEffectiveDate: newYear(-2),
          expirationDate: newYear(-2).replace(/.....$/, '12-31'),
        },
        { ...dinasPlan.flags, isInactive: true, isActive: false },
      ),
    ],
    webPlans: [
      plan(
        '1044',
        { app: 'legacy', segment: 'Individual', planInclude: 'Pharmacy', planName: 'Sample Pharmacy' },
        {},
      ),
    ],
    actsFor: [
      {
        person: {
          partyId: 'P2001',
          firstName: 'Rosa',
          lastName: 'Sample',
          emailAddress: 'rosa@example.com',
          pendingInvitation: true,
        },
      },
      { person: { partyId: 'P2002', firstName: 'Tom', lastName: 'Sample', relationshipSyncFlag: '0' } },
    ],
  },
  {
    userId: 'emil',
    about: { en: 'Older platform', es: 'Plataforma anterior' },
    firstName: 'Emil',
    memberNumber: 'KX1005',
    birthDate: '06/05/1957',
    role: ['MEM'],
    plans: [plan('1005', { app: 'legacy', segment: 'Individual Over 65', planName: 'Sample Classic' }, {})],
  },
  {
    userId: 'fay',
    about: { en: 'Looks after Bea, may only look', es: 'Ayuda a Bea, solo puede mirar' },
    firstName: 'Fay',
    memberNumber: 'KX1006',
    birthDate: '11/21/1979',
    role: ['DEL'],
    plans: [],
    actsFor: [{ person: { firstName: 'Bea', lastName: 'Sample' }, plan: beasPlan, access: 'view' }],
  },
  {
    userId: 'gus',
    about: {
      en: 'Acts for Ada by law; his own plan has ended',
      es: 'Representa legalmente a Ada; su propio plan terminó',
    },
    firstName: 'Gus',
    memberNumber: 'KX1007',
    birthDate: '02/08/1962',
    role: ['PERSONALREP'],
    plans: [
      plan(
        '1007',
        {
          app: 'digital',
          segment: 'Individual Under 65',
          planName: 'Sample HMO',
          effectiveDate: day({ years: -2 }),
          expirationDate: day({ months: -1 }),
        },
        { isHMO: true, isACA: true, isActive: false, isInactive: true },
      ),
    ],
    actsFor: [{ person: { firstName: 'Ada', lastName: 'Sample' }, plan: adasPlan, access: 'edit' }],
  },
  {
    userId: 'hope',
    about: { en: 'Second brand, speaks Spanish', es: 'Segunda marca, habla español' },
    firstName: 'Hope',
    memberNumber: 'KX1008',
    birthDate: '08/14/1990',
    role: ['MEM'],
    plans: [
      plan(
        '1008',
        { app: 'pellar', segment: 'Individual Under 65', planName: 'Pellar Básico' },
        // This plan was bought on the marketplace.
        { isEnglish: false, isACA: true, isOnExchange: true },
      ),
    ],
  },
  {
    userId: 'ivo',
    about: { en: 'HMO with care centers of its own', es: 'HMO con centros de atención propios' },
    firstName: 'Ivo',
    memberNumber: 'KX1010',
    birthDate: '03/19/1984',
    role: ['MEM'],
    plans: [
      plan(
        '1010',
        {
          app: 'digital',
          segment: 'Individual Under 65',
          planName: 'Sample Care Center HMO',
          effectiveDate: startOfMonth(),
        },
        {
          isHMO: true,
          isACA: true,
          isOnExchange: true,
          isZerozuzPCP: true,
          isMyVaska: true,
          isMyVaskaConnectedCare: true,
        },
      ),
    ],
  },
  {
    userId: 'jo',
    about: {
      en: 'New to Medicare, special-needs plan',
      es: 'Acaba de entrar a Medicare, plan para necesidades especiales',
    },
    firstName: 'Jo',
    memberNumber: 'KX1013',
    get birthDate() {
      return writtenDay(day({ years: -65, months: -1 }));
    },
    role: ['MEM'],
    plans: [
      plan(
        '1013',
        {
          app: 'digital',
          segment: 'Medicare Over 65',
          planName: 'Sample Special Care HMO',
          effectiveDate: startOfMonth(),
        },
        {
          medicare: true,
          isHMO: true,
          isDsnp: true,
          isIHD: true,
          isApptScheduling: true,
          onBoardingFlag: false,
        },
      ),
    ],
  },
  {
    userId: 'kay',
    about: { en: 'Turned 65 last month, has an agent', es: 'Cumplió 65 años el mes pasado, tiene un agente' },
    firstName: 'Kay',
    memberNumber: 'KX1065',
    get birthDate() {
      return writtenDay(day({ years: -65, months: -1 }).replace(/..$/, '01'));
    },
    role: ['MEM'],
    plans: [
      plan(
        '1065',
        { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
        { isHMO: true },
      ),
    ],
  },
  {
    userId: 'lou',
    about: { en: 'Turned 65 months ago, without Medicare', es: 'Cumplió 65 años hace meses, sin Medicare' },
    firstName: 'Lou',
    memberNumber: 'KX1066',
    get birthDate() {
      return writtenDay(day({ years: -65, months: -8 }));
    },
    role: ['MEM'],
    plans: [
      plan(
        '1066',
        { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
        { isHMO: true },
      ),
    ],
  },
  {
    userId: 'vera',
    about: {
      en: 'Told the plan neither email nor phone',
      es: 'No le dio al plan ni correo electrónico ni teléfono',
    },
    firstName: 'Vera',
    memberNumber: 'KX1012',
    birthDate: '12/05/1971',
    role: ['MEM'],
    plans: [
      plan(
        '1012',
        { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
        { isHMO: true },
      ),
    ],
  },
  {
    userId: 'nia',
    about: { en: 'Has a plan but no account yet', es: 'Tiene un plan, pero todavía no una cuenta' },
    firstName: 'Nia',
    memberNumber: 'KX1009',
    birthDate: '02/03/1990',
    role: ['MEM'],
    plans: [
      plan(
        '1009',
        { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
        { isHMO: true },
      ),
    ],
    hasAccount: false,
  },
  {
    userId: 'otto',
    about: {
      en: 'Has a plan but no account yet, and gets his code by mail',
      es: 'Tiene un plan, pero todavía no una cuenta; recibe su código por carta',
    },
    firstName: 'Otto',
    memberNumber: 'KX1011',
    birthDate: '07/21/1958',
    role: ['MEM'],
    plans: [
      plan(
        '1011',
        { app: 'digital', segment: 'Individual Under 65', planName: 'Sample HMO' },
        { isHMO: true, isPHI: true },
      ),
    ],
    hasAccount: false,
  },
  {
    userId: 'pilar',
    about: {
      en: 'Second brand, has a plan but no account yet',
      es: 'Segunda marca, tiene un plan, pero todavía no una cuenta',
    },
    firstName: 'Pilar',
    memberNumber: 'KX1018',
    birthDate: '10/19/1985',
    role: ['MEM'],
    plans: [
      plan(
        '1018',
        { app: 'pellar', segment: 'Individual Under 65', planName: 'Pellar Básico' },
        { isEnglish: false, isACA: true },
      ),
    ],
    hasAccount: false,
  },
  {
    userId: 'walter',
    about: {
      en: 'Carl’s brother, invited by him, without an account yet',
      es: 'Hermano de Carl, que lo invitó; todavía sin cuenta',
    },
    firstName: 'Walter',
    memberNumber: 'KX1017',
    birthDate: '05/02/1946',
    role: ['DEL'],
    plans: [],
    hasAccount: false,
  },
];
