import type { Layouts } from '@/module/FeatureModule';

const healthStatementDetail = () => import('./HealthStatementDetails');
const byYear = () => import('./older/HealthStatement');

export const layouts = {
  frognew: { healthStatement: () => import('./HealthStatements'), healthStatementDetail },
  /** For Medicare. */
  legacy: { healthStatement: byYear, healthStatementDetail },
  frog: {
    healthStatement: byYear,
    healthStatementDetail,
    hsa: () => import('./older/HSA'),
    goPaperless: () => import('./older/GoPaperless'),
  },
} satisfies Layouts;
