import type { AppealsTexts, AuthorizationsTexts, ClaimsTexts, FilterTexts } from '../../../src/texts/claims';
import { byKind, law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';
import { forms } from '../links';
import { claimAppeal } from './claimAppeal';

const urgently = `Si esperar puede dañar su salud, llame al ${phones.memberServices.number} y dígalo: así respondemos en un plazo de ${law.hoursToAnswerUrgently} horas.`;

export const claims: ClaimsTexts = {
  count: '[from] a [to] de [total] [total:reclamación|reclamaciones]',
  countOfOne: '1 reclamación',
  export: 'Exportar',
  lastUpdated: 'Última actualización',
  serviceDate: 'Fecha del servicio',
  typeOfService: 'Tipo de servicio',
  empty: 'Aún no hay reclamaciones',
  emptyMessage: 'Después de una consulta, su médico nos envía la factura. Aquí la verá.',
  noneFound: 'No encontramos reclamaciones',
  noneFoundMessage: 'Aquí nada coincide con lo que busca.',
  showAll: 'Ver todo',
  noCost: 'Nada que pagar',
  unnamedProvider: 'Proveedor aún sin nombre',
  unnamedService: 'Servicio',
  claimslist: 'Escriba un poco más',
  claimSearchDesc: 'Busque con al menos tres letras o números.',
  youMayOwe: 'Podría deber',
  billToExpect: 'Esto no es una factura. [provider] le enviará una de unos [amount].',
  pending: 'Pendiente',

  savings: 'Lo que ahorró este año',
  youHaveSaved: 'Usted ahorró',
  youHaveSaved2: `este año, porque ${company} acuerda precios más bajos con los médicos de su red.`,
  youHaveSaved3: 'este año, porque su plan acuerda precios más bajos con los médicos de su red.',
  dentalClaimsHeader: '¿Falta aquí una reclamación dental?',
  dentalClaimsDesc: 'Vea sus reclamaciones dentales',
  dentalClaimsDesc1: 'en el sitio de nuestro socio.',
  navigateToDentalClaims: 'Abre el sitio con sus reclamaciones dentales',
  healthStatements: 'Ver sus resúmenes de salud',
  healthStatementsNote: 'Dicen qué pagó su plan y qué le toca pagar a usted.',

  details: 'Detalles de la reclamación',
  claimNumber: 'Reclamación [number]',
  claimStatusMessage: 'Estado:',
  appealed: 'Usted apeló esta decisión.',
  seeAppeals: 'Ver sus apelaciones',
  seeAuthorizations: 'Ver sus autorizaciones previas',
  afterRefusal: 'Vea qué puede hacer',
  whyDenied: 'Por qué se denegó',
  whyPartial: 'Por qué se pagó solo una parte',
  why: 'Qué pasó',
  appealUntil: 'Su último día para apelar es el [date].',
  appealEnded: 'El último día para apelar fue el [date].',
  billed: 'Facturado',
  discount: 'Descuento del plan',
  planPaid: 'Pagó su plan',
  yourPart: 'De qué se compone su parte',
  deductible: 'Deducible',
  copay: 'Copago',
  coinsurance: 'Coseguro',
  notCovered: 'No cubierto',
  brandDifference: 'Diferencia por la marca',
  overview: 'Resumen',
  services: 'Servicios',
  noServices: 'Todavía no hay servicios en la lista.',
  nothingToPay: 'No debe nada por esta reclamación.',
  procedure: 'Código del servicio',
  date: 'Fecha',
  remarks: 'Nota',
  pharmacyCoupon: 'Cupón de farmacia',
  pharmacyAmountApplied: 'Este monto se descontó del precio. No cuenta para su deducible.',
  couponTotal: 'Todos los cupones',
  oversight: '¿Falta algo en esta reclamación? Llene el formulario y envíenoslo.',
  downloadAppeal: 'Descargar el formulario',
  appealClaim: 'Apelar esta decisión',
  askQuestion: 'Hacer una pregunta',

  submitAClaim: 'Presentar una reclamación',
  submitAClaimText:
    'Casi siempre su médico nos envía la factura. Si usted pagó por su cuenta, pida la devolución con este formulario.',
  submitAClaimSteps:
    'Descargue el formulario y llénelo.\nAgregue la factura y el recibo.\nEnvíe todo por correo postal a la dirección del formulario.',
  downloadForm: 'Descargar el formulario',
  ...forms.claims,
  ...claimAppeal,
};

export const appeals: AppealsTexts = {
  count: '[from] a [to] de [total] [total:apelación|apelaciones]',
  countOfOne: '1 apelación',
  empty: 'Aún no hay apelaciones',
  emptyMessage:
    'Si no está de acuerdo con una decisión sobre una reclamación, puede apelarla. Empiece desde la reclamación.',
  noneFound: 'No encontramos apelaciones',
  details: 'Detalles de la apelación',
  afterDenial: byKind(
    'Puede pedir que decida un médico ajeno al plan. Nuestra carta dice cómo. No le cuesta nada.',
    {
      advantage:
        'Enviamos su apelación a un revisor ajeno al plan. Usted no tiene que hacer nada, y no le cuesta nada.',
      supplement:
        'Su plan sigue lo que decide Medicare. La carta de Medicare dice cómo puede continuar y cuál es la fecha límite.',
      dental: 'Nuestra carta dice qué más puede hacer y cuál es la fecha límite.',
    },
  ),
  until: 'Su último día para hacerlo es el [date].',
  tooLate: 'El último día para pedir que decida un médico ajeno al plan fue el [date].',
  number: 'Número de apelación',
  received: 'Recibida',
  requested: 'Solicitado',
  approved: 'Aprobado',
  denied: 'Denegado',
  decision: 'Decisión',
  description: 'Diagnóstico',
  claimNumber: 'Número de reclamación',
  decided: 'Decidida',

  fileAnAppeal: 'Presentar una apelación',
  fileAnAppealText:
    '¿No está de acuerdo con nuestra decisión sobre una reclamación o una autorización? Pídanos que la revisemos otra vez.',
  fileAnAppealUntil: 'Puede hacerlo durante [days] [days:día|días] después de nuestra decisión.',
  fileAnAppealUrgently: urgently,
  fileAnAppealSteps:
    'Descargue el formulario y cuéntenos qué pasó. Lo firma quien recibió la atención; por un menor firma su padre o su madre.\nAgregue cartas o facturas que le den la razón.\nEnvíe todo por correo postal a la dirección del formulario.',
  ...forms.appeals,
};

export const authorizations: AuthorizationsTexts = {
  count: '[from] a [to] de [total] [total:autorización|autorizaciones]',
  countOfOne: '1 autorización',
  empty: 'Aún no hay autorizaciones',
  emptyMessage: 'Si un servicio necesita nuestra aprobación, su médico la pide, y usted la verá aquí.',
  noneFound: 'No encontramos autorizaciones',
  details: 'Detalles de la autorización',
  number: 'Número de autorización',
  received: 'Solicitud recibida',
  afterDenial: byKind(
    `Pídale a su médico que nos envíe lo que faltaba, o que le proponga otra opción. Si no está de acuerdo, apele: respondemos en un plazo de ${law.daysToAnswer} días. ${urgently}`,
  ),
  until: 'Su último día para apelar es el [date].',
  tooLate: 'El último día para apelar fue el [date]. Su médico puede volver a pedirla en cualquier momento.',
  requested: 'Solicitado',
  approved: 'Aprobado',
  denied: 'Denegado',
  decision: 'Decisión',
  description: 'Diagnóstico',
};

export const filter: FilterTexts = {
  appeals: 'Apelaciones',
  members: 'Miembro',
  planType: 'Tipo de servicio',
  planYear: 'Año del plan',
  providers: 'Proveedor',
  status: 'Estado',
  service: 'Fecha del servicio',
  serviceDate: 'Fecha del servicio',
  appealDate: 'Fecha de la apelación',
  type: 'Tipo de servicio',
  facility: 'Proveedor',
  member: 'Miembro',
  'claims appealed': 'Solo reclamaciones apeladas',
  void: 'Anulada',
  pending: 'En proceso',
  denied: 'Denegada',
  partial: 'Aprobada en parte',
  'partially paid': 'Pagada en parte',
  processed: 'Procesada',
  reversed: 'Revertida',
  open: 'Abierta',
  'open-new': 'Nueva',
  closed: 'Cerrada',
  approved: 'Aprobada',
};
