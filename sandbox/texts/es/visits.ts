/*
 * Supplies the Spanish wording for choosing between visits in person and by video, and for showing
 * just the preferred providers.
 */
import type { VisitTexts } from '../../../src/texts/visits';

/**
 * ppnBannerContent quotes the label on the providers' cards, so both must read the same. The 100
 * miles in toolTipPPNApply are plain text and don't follow a setting.
 */
export const visits: VisitTexts = {
  bhVisitPreferences: 'Tipo de consulta',
  bhVisitOption2VC: 'Solo consultas en persona',
  bhVisitOption3VC: 'Consultas por video',
  bhVisitOption3VCO: 'Solo consultas por video',
  bhCompareInPersonOffice: 'Consultas en persona',
  bhCompareInPersonVirtual: 'Consultas en persona y por video',
  quickLinkPPN: 'Solo proveedores preferidos',
  ppnBannerHeader: 'Con los proveedores preferidos usted paga menos.',
  ppnBannerContent: 'Sus tarjetas dicen “Preferido por su plan”.',
  toolTipPPN: 'Dan buena atención a un precio justo, y su plan paga una parte mayor.',
  toolTipPPNApply: 'Elija esto para verlos hasta a 100 millas.',
};
