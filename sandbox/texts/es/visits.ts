import type { VisitTexts } from '../../../src/texts/visits';

export const visits: VisitTexts = {
  bhVisitPreferences: 'Tipo de visita',
  bhVisitOption2VC: 'Solo visitas en persona',
  bhVisitOption3VC: 'Visitas por video',
  bhVisitOption3VCO: 'Solo visitas por video',
  bhCompareInPersonOffice: 'Visitas en el consultorio',
  bhCompareInPersonVirtual: 'Visitas en persona y por video',
  quickLinkPPN: 'Solo proveedores preferidos',
  ppnBannerHeader: 'Con los proveedores preferidos usted paga menos.',
  ppnBannerContent: 'Busque el pulgar en sus tarjetas.',
  toolTipPPN: 'Dan buena atención a un precio justo, y su plan paga una parte mayor.',
  toolTipPPNApply: 'Elija esto para verlos hasta a 100 millas.',
};
