import { useTranslated } from '@/member/useLanguage';

const english = {
  yourDoctor: 'Your doctor',
  until: (date: string) => `Your doctor until ${date}`,
  from: (date: string) => `Your doctor from ${date}`,
  details: 'See details',
  call: 'Call',
  directions: 'Get directions',
  deductible: 'Your deductible',
  familyDeductible: 'Your family’s deductible',
  outOfPocket: 'The most you pay in a year',
  familyOutOfPocket: 'The most your family pays in a year',
  outOfNetwork: 'Outside the network',
  spentOf: (spent: string, limit: string) => `${spent} of ${limit} used`,
  searchTitle: 'Doctors and hospitals near you',
  searchText: 'See who is in your network and what others say about them.',
  search: 'Start a search',
};

const spanish: typeof english = {
  yourDoctor: 'Su médico',
  until: date => `Es su médico hasta el ${date}`,
  from: date => `Será su médico desde el ${date}`,
  details: 'Ver los detalles',
  call: 'Llamar',
  directions: 'Cómo llegar',
  deductible: 'Su deducible',
  familyDeductible: 'El deducible de su familia',
  outOfPocket: 'Lo máximo que usted paga en un año',
  familyOutOfPocket: 'Lo máximo que su familia paga en un año',
  outOfNetwork: 'Fuera de la red',
  spentOf: (spent, limit) => `Usados ${spent} de ${limit}`,
  searchTitle: 'Médicos y hospitales cerca de usted',
  searchText: 'Vea quién está en su red y qué opinan otros.',
  search: 'Empezar a buscar',
};

export const useOverlayWords = () => useTranslated(english, spanish);
