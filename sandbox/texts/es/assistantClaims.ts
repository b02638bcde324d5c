import type { ChatClaimTexts } from '../../../src/texts/assistantClaims';

export const chatClaims: ChatClaimTexts = {
  label_claimServices: 'Servicios',
  label_billed: 'Facturado',
  label_planPaid: 'Su plan pagó',
  label_youMayOwe: 'Podría deber',
  label_wholeClaim: 'Ver toda la reclamación',
  label_received: 'Recibida el',
  label_serviceDate: 'Fecha de la atención',
};
