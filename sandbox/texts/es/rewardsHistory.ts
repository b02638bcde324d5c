import type { RewardsHistoryTexts } from '../../../src/texts/rewardsHistory';

export const rewardsHistory: RewardsHistoryTexts = {
  historyTitle: 'Recompensas hasta ahora',
  healthyTitle: 'Lo que ganó por cuidarse',
  healthydescription: 'Todo lo que usted y su familia ganaron, y en qué se usó.',
  healthyGrpdescription: 'Todo lo que ganó en el plan de su empleador, y en qué se usó.',

  rewardsSummary: 'Resumen',
  myCompletedActivities: 'Ganado',
  myRedeemedRewards: 'Canjeado',

  totalEarned: 'Puntos ganados este año',
  remainingBalance: 'Por canjear',
  completedActivityHeader: 'Últimas actividades',

  myCompletedActivitiesTitle: 'Actividades completadas',
  completedActivitiesContent: 'Actividades que dieron recompensas: <b>[count]</b>',
  selectFamilyMember: 'De quién',
  everybody: 'De todos',
  filterTitle: 'Filtrar y ordenar',
  memberTitle: 'Persona',
  activityTypeTitle: 'Ganado en',
  activityPoints: 'Puntos',
  activityDollars: 'Dólares',

  redeemptionHistoryTitle: 'Recompensas canjeadas',
  rewardsRedeemedSubHeader: 'Lo que pasó a su tarjeta de regalo.',
  rewardsRedeemedSubHeaderGrp: 'Lo que pasó a su tarjeta de regalo. Puede contar como ingreso.',
  redeemMethod: 'Canjeado por',
  redeemDate: 'Fecha',
  redeemAmount: 'Monto',
  nothingRedeemed: 'Todavía no se ha canjeado nada.',

  earnMorePoints: 'Todavía puede ganar más',
  earnMorePointsDesc: 'Vea qué más le hace bien y da puntos.',
  keepEarningButton: 'Ver actividades',
};
