import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frognew: {
    healthStatement: () => import('./HealthStatements'),
    healthStatementDetail: () => import('./HealthStatementDetails'),
  },
} satisfies Layouts;
