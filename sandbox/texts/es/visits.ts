import type { VisitTexts } from '../../../src/texts/visits';

export const visits: VisitTexts = {
  bhVisitPreferences: 'Tipo de visita',
  bhVisitOption2VC: 'Solo visitas en persona',
  bhVisitOption3VC: 'Visitas por video',
  bhVisitOption3VCO: 'Solo visitas por video',
  bhCompareInPersonOffice: 'Visitas en el consultorio',
  bhCompareInPersonVirtual: 'Visitas en persona y por video',
};
