import type { DestinationTexts } from '../../../src/texts/destinations';

/** The descriptions of the quick links. */
export const destinations: DestinationTexts = {
  myZerozuzSubHeader: 'Atención virtual',
  virtualZerozuz: 'Atención virtual de Zerozuz',
  idCardDesc: 'Muéstrela, guárdela o pida una nueva',
  benefitsDesc: 'Lo que paga su plan',
  deductiblesDesc: 'Cuánto ha pagado y cuánto falta',
  accumwiseDeductiblesDesc: 'Cuánto ha pagado y cuánto falta',
  hsaDesc: 'Cuentas para gastos de salud y dinero de vuelta',
  claimsDesc: 'Qué se cobró y cuánto podría deber',
  appealsDesc: 'Pida que revisemos una decisión',
  authorizationsDesc: 'Atención que el plan aprueba antes',
  pharmacyResourcesDesc: 'Cómo paga su plan las medicinas',
  dentalEducationDesc: 'Cómo paga su plan sus dientes',
  paymentsDesc: 'Pague su prima y vea pagos anteriores',
  documentsAndFormsDesc: 'Documentos del plan y formularios',
  healthStatementsDesc: 'Qué se facturó y se pagó, por mes o año',
  findCareDesc: 'Médicos, hospitales y farmacias',
  careTeamDesc: 'Sus médicos y quienes le ayudan',
  caregiverDesc: 'Quién puede ver su plan o actuar por usted',
  rewardsCenterDesc: 'Lo que gana por cuidarse',
  careManagementDesc: 'Hable sobre su salud, sin costo',
  careLaunchpadDesc: 'Lo que le conviene este año',
  myPrescriptionsDesc: 'Pida renovaciones y vea precios',
  discountProgramsDesc: 'Ahorre en gimnasios, lentes y más',
};
