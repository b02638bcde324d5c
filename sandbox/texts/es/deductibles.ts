/*
 * Holds the Spanish texts about what a member has spent toward the deductible and the
 * out-of-pocket maximum, including visit counts, charts and pharmacy advice. Two pharmacy pages
 * are built first as constants, then handed to `byKind` together with separate lists for three
 * kinds of plan. Names in square brackets are slots that remain literal text in this module, so a
 * translation may move them within a sentence but must not rename them. `<b>` tags mark the part
 * to stress and have to stay in pairs.
 */
import type { DeductiblesTexts, PharmacyPage } from '../../../src/texts/deductibles';
import { byKind } from '../../../src/texts/law';

/**
 * The general answer on which medicine costs count, used only in the default list below. It keeps
 * two limits apart: a copay of $20 for a covered medicine leaves the deductible unchanged but
 * moves the member $20 closer to the out-of-pocket maximum. That is not true of every plan, which
 * is why the advantage, dental and supplement lists bring their own page under the same label.
 */
const whatCounts: PharmacyPage = {
  label: 'Qué cuenta',
  sections: [
    {
      title: '¿Las medicinas cuentan para mi deducible?',
      text: 'Los copagos no. Si paga el precio completo hasta cubrir su deducible, eso sí cuenta, cuando el plan cubre la medicina y la compra en una farmacia de su red.',
    },
    {
      title: '¿Y para mi gasto máximo de bolsillo?',
      text: 'Cuenta cada copago de una medicina cubierta. Al llegar al máximo, el plan las paga por completo.',
    },
    {
      title: '¿Y los cupones?',
      text: 'Solo cuenta lo que usted paga, no lo que descuenta el cupón.',
    },
  ],
};

/**
 * Saving tips that don't depend on the kind of plan. The same object stands second in the default
 * list and in the three lists by kind, so an edit here reaches all four, and changing the object
 * at run time would too. Keep advice that holds for one kind of plan out of it.
 */
const payLess: PharmacyPage = {
  label: 'Pagar menos',
  sections: [
    {
      title: 'Pida el genérico',
      text: 'Funciona igual que la marca y suele costar mucho menos. Su médico o farmacéutico puede cambiarlo.',
    },
    {
      title: 'Pida 90 días de una vez',
      text: 'Tres meses por correo postal suelen costar menos que tres compras en la farmacia.',
    },
    {
      title: 'Compare farmacias',
      text: 'El precio de la misma medicina cambia de una farmacia a otra.',
    },
  ],
};

/**
 * `[amount]` changes meaning. In `left` it is what is still missing, in `spentOf` it is the whole
 * limit: with $400 spent of $1,500, `left` needs $1,100 and `spentOf` $1,500. `none` is good news
 * for the deductible, as the plan pays from the first visit, but bad news for the maximum, as the
 * member keeps paying. `[allowed:consulta|consultas]` carries singular and plural, for "1
 * consulta" and "20 consultas". Each list given to `byKind` by kind is complete: it repeats
 * `payLess` instead of adding to the default.
 */
export const deductibles: DeductiblesTexts = {
  deductible: {
    title: 'Deducible',
    meaning:
      'Lo que usted paga primero cada año por la atención sin precio fijo. Los chequeos son gratis desde el principio.',
    meaningMedicare:
      'Lo que usted paga primero cada año por la atención sin precio fijo. La atención preventiva es gratis.',
    left: '<b>Le faltan [amount]</b> del deducible',
    met: '<b>Ya lo pagó todo.</b> Ahora el plan paga su parte.',
    ofFamily: {
      left: '<b>A la familia le faltan [amount] de su deducible.</b> Después, el plan paga su parte para todos.',
      met: '<b>La familia ya pagó su deducible.</b> Ahora el plan paga su parte para todos.',
    },
    none: 'No tiene: el plan paga su parte desde la primera consulta.',
  },
  outOfPocket: {
    title: 'Gasto máximo de bolsillo',
    meaning:
      'Lo máximo que paga en un año por atención cubierta: deducible, copagos y coseguro. Las primas no cuentan.',
    meaningMedicare:
      'Lo máximo que paga en un año por la atención que cubre Medicare. No cuentan las primas ni casi todas las medicinas.',
    left: '<b>Le faltan [amount]</b> para que el plan pague el 100%',
    met: '<b>Ya llegó al máximo.</b> El plan paga el 100% de la atención cubierta hasta fin de año.',
    ofFamily: {
      left: '<b>A la familia le faltan [amount] para su máximo.</b> Después, el plan paga el 100% para todos.',
      met: '<b>La familia ya llegó a su máximo.</b> El plan paga el 100% de la atención cubierta para todos, hasta fin de año.',
    },
    none: 'Aquí no hay un máximo: usted sigue pagando su parte todo el año.',
  },
  noneInSupplement: 'No tiene. Su plan paga lo que Medicare le deja a usted, desde la primera consulta.',
  medicinesStay: 'Por las medicinas de la farmacia usted sigue pagando su parte.',
  yourShare: 'Usted paga el [share] del precio.',
  family: 'Toda la familia',
  spendingOf: 'Gastos de [name]',
  spendingYours: 'Sus gastos',
  spendingOfFamily: 'Gastos de su familia',
  network: 'Red',
  inNetwork: 'Dentro de la red',
  outOfNetwork: 'Fuera de la red',
  tierOne: 'Médicos preferidos',
  tierTwo: 'Otros médicos de la red',
  preferredNetwork: 'Red preferida',
  updated: 'Actualizado el [date]',
  planYear: 'Cuenta la atención del [from] al [to].',
  spentOf: 'gastados de [amount]',
  notKnown: 'Aún no sabemos cuánto ha usado.',
  empty: 'Todavía no hay nada que mostrar',
  emptyMessage: 'Cuando empiece su plan, aquí verá lo que ha gastado y lo que le falta.',
  ended: 'Este plan terminó',
  endedMessage: 'Ya nada cuenta para sus límites. Lo que pagó sigue en sus reclamaciones.',

  visits: 'Consultas que paga su plan',
  visitsFor: 'Consultas que paga su plan: [name]',
  visitsNote: 'Su plan paga este número de consultas por año del plan. Las demás las paga usted.',
  visitsOf: '[used] de [allowed] [allowed:consulta|consultas]',
  visitsAYear: '[allowed] [allowed:consulta|consultas] al año',
  visitsWithoutLimit: '[used] hasta ahora',
  noVisits: 'Ninguna',
  noVisitsLeft: 'No le queda ninguna este año. La próxima la pagaría usted.',

  byMonth: 'Ver sus gastos en detalle',
  byMonthNote: 'Y en qué se fue el dinero',
  viewClaims: 'Sus reclamaciones',
  viewBenefits: 'Lo que cubre su plan',
  planDocuments: 'Descargar los documentos del plan',
  plansInfoNote: 'Qué cuenta',
  plansInfoNoteDesc:
    'Las cifras cambian cuando se decide una reclamación. Puede tardar semanas: quizá falte una consulta reciente.',

  spentThisYear: 'gastados este año',
  spentThisMonth: 'gastados este mes',
  claimsThisYear: 'reclamaciones este año',
  costs: 'Costos',
  deductibleCosts: 'Costos del deducible',
  outOfPocketCosts: 'Gastos de bolsillo',
  careInNetwork: 'Dentro de la red',
  careInAllTiers: 'Todos los médicos de la red',
  careOutOfNetwork: 'Fuera de la red',
  oneMonth: '1 mes',
  threeMonths: '3 meses',
  year: 'Anual',
  graph: 'Gráfica',
  table: 'Tabla',
  course: 'Los gastos subieron de [from] a [to] hasta el [date].',
  nothingSpent: 'No gastó nada en este tiempo.',
  deductibleNoData: 'Parece que todavía no hay información',
  tableTitle: 'Fecha, monto y total acumulado del año',
  reversedClaimBanner: 'Se anuló una reclamación; por eso algunos montos bajaron.',
  date: 'Fecha',
  amountSpent: 'Monto',
  yearlyCumulative: 'Acumulado del año',
  deductibleMet: 'Deducible completo',
  oopMet: 'Gasto máximo alcanzado',
  byService: 'En qué se gastó',
  overTheYear: 'Cómo se fue sumando',
  openClaim: 'Ver la reclamación',

  deductiblesLegacyHeader: 'Gastos del plan',
  yourDeductible: 'Deducible',
  yourOutOfPocket: 'Gasto máximo de bolsillo',
  familyDeductible: 'Deducible familiar',
  familyOutOfPocket: 'Gasto máximo familiar',
  limit: 'Límite',
  paid: 'Pagado',
  remaining: 'Falta',

  pharmacySpending: 'Gastos de farmacia',
  pharmacyPages: byKind([whatCounts, payLess], {
    advantage: [
      {
        label: 'Qué cuenta',
        sections: [
          {
            title: '¿Las medicinas de la farmacia cuentan para mi gasto máximo de bolsillo?',
            text: 'No. Medicare les pone un límite anual aparte. Al llegar a ese límite, no paga nada por las medicinas cubiertas hasta el final del año.',
          },
          {
            title: '¿Y las medicinas que me da un médico?',
            text: 'Lo que paga por ellas cuenta, como cualquier otra atención.',
          },
        ],
      },
      payLess,
    ],
    dental: [
      {
        label: 'Qué cuenta',
        sections: [
          {
            title: '¿Mi plan paga las medicinas?',
            text: 'No, cubre sus dientes. Lo que cuenta para las medicinas está en su plan de salud.',
          },
        ],
      },
      payLess,
    ],
    supplement: [
      {
        label: 'Qué cuenta',
        sections: [
          {
            title: '¿Mi plan paga las medicinas?',
            text: 'Las de la farmacia no. Si tiene un plan de medicinas de Medicare (Parte D), lo que paga allí cuenta en ese plan.',
          },
        ],
      },
      payLess,
    ],
  }),
};
