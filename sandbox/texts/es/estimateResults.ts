/*
 * Holds the Spanish labels for a cost estimate: the total, its parts and the providers chosen for
 * it.
 */
import type { EstimateResultTexts } from '../../../src/texts/estimateResults';

/**
 * Missing prices need different wording. `sosCostPgProcEstNaToolTip3` is for a part with no price
 * at all, `sosCostPgProcEstNaToolTip4` for a price that covers only some of it. Mixing them up
 * would make a partial amount look complete, or hide a known one.
 */
export const estimateResults: EstimateResultTexts = {
  provCostPgTab1: 'Detalles del costo',
  provCostPgTab2: 'Cómo se calcula',
  provCostPgTab3: 'Quién lo hace',
  provCostPgTotEstCost: 'Costo aproximado:',
  errSystemFailureNa: 'Todavía sin precio',
  sosCostPgPartialCostToolTip1: 'Algunas partes todavía no tienen precio.',
  provCostPgProcEstmHdr: 'Parte por parte',
  provCostPgProcEstmHdrBlurb: 'Abra una parte para ver qué se hace y cuánto cuesta.',
  provCostPgClmDetQty: 'Cantidad:',
  sosCostPgProcEstNa: 'Todavía sin precio',
  sosCostPgProcEstNaToolTip3: 'No tenemos un precio para esto. Pregunte en el consultorio.',
  sosCostPgProcEstNaToolTip4: 'Este precio cubre solo una parte. El resto todavía no tiene precio.',
  lnkProvCostPgShowCostBrkdwn: 'Ver el desglose',
  lnkProvCostPgHideCostBrkdwn: 'Ocultar el desglose',
  innEstimate: 'Ver el estimado dentro de la red',
  provSelProvHdrDet: 'Para este estimado eligió a estos médicos y lugares.',
};
