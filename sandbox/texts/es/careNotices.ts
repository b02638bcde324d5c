import type {
  FindCareBannerTexts,
  PartnerNoticeTexts,
  PharmacyNoticeTexts,
  PriceNoticeTexts,
  ResultNoticeTexts,
} from '../../../src/texts/careNotices';

export const resultNotices: ResultNoticeTexts = {
  needReferral: '¿Necesito una remisión?',
  goodToKnow: 'Conviene saber',
  networkLink: 'Cómo funciona su red',
  networkNotice: 'le dice cuándo una consulta necesita una remisión.',
  noReferral: 'Aquí no necesita una remisión. Tenga a mano su tarjeta de miembro.',
  networkPage: 'https://example.com/es/su-red',
  partnerNotice:
    'Aquí aparecen los socios de su plan en otros estados. Antes de la consulta, pregunte si aceptan su plan.',
  anywhereNotice:
    'Puede ir con cualquier médico que acepte Medicare, en todos los estados. Pregúntele antes de la consulta.',
  partnerVideoNotice: 'Allí no podemos ver quién atiende por video: pregúnteles.',
  threeHundredresultsBannerNative:
    'La lista es muy larga. Elija una especialidad o una distancia menor para ver quién le conviene más.',
  providerL1IndicatorDesc:
    'Los proveedores de nivel 1 pueden costarle menos: busque “Proveedor de nivel 1” en las tarjetas. Antes de la consulta, pregunte si siguen siéndolo.',
  rewardsShoppableTitle: 'Elija bien y gane una recompensa',
  rewardsMriContent: 'Algunos lugares cobran mucho menos por la misma resonancia.',
  rewardsCtScanContent: 'Algunos lugares cobran mucho menos por la misma tomografía.',
  rewardsBaseContent: 'Vaya a uno que su plan recomienda y recibirá una tarjeta de regalo.',
  virtualVisit: 'Vea a un médico por video hoy',
  erBanner: 'Su centro de atención abre hasta tarde. Si no es una emergencia, llame allí primero.',
  totalCarePlusProgramSubDescription: 'Vea qué ofrecen los centros de atención',
  careTeamLead: 'Listo:',
  careTeamAdded: 'ya está en su equipo médico.',
  careTeamRemoved: 'ya no está en su equipo médico.',
  careTeamNote: 'Puede cambiarlo cuando quiera.',
  careTeamLink: 'Ver su equipo médico',
  addCareteamError: 'No se pudo cambiar su equipo médico. No se perdió nada: inténtelo otra vez.',
  appointmentSchedNoteLine1: 'Para pedir una cita',
  appointmentSchedNoteLine2a: 'Algunos consultorios dan citas en la aplicación.',
  appointmentSchedNoteLine2b: 'Busque “Cita” en sus tarjetas. ',
  appointmentSchedNoteLine2c: 'Antes de ir, tenga a mano:',
  appointmentSchedNoteLine3: 'su tarjeta de miembro',
  appointmentSchedNoteLine4: 'una lista de las medicinas que toma',
  appointmentSchedNoteLine5: 'las preguntas que quiere hacer',
  ostrelaDisclaimer: 'Los médicos y los lugares pueden salir de la red. Pregunte al pedir la cita.',
};

export const partnerNotices: PartnerNoticeTexts = {
  specialistBanner: 'Su centro de atención busca con usted al especialista adecuado y pide la cita.',
  emergencyBanner: 'Su centro de atención le recibe el mismo día para casi todo lo urgente.',
};

export const rxspecialty: PharmacyNoticeTexts = {
  allPharmacySearchesBanner1: 'Estas farmacias tienen las medicinas de cada día. Para ',
  allPharmacySearchesBanner2Bold: 'medicinas especializadas',
  allPharmacySearchesBanner3: ' y ',
  allPharmacySearchesBanner4Bold: 'entrega a domicilio,',
  allPharmacySearchesBanner5: 'vuelva a',
  allPharmacySearchesBanner6Bold: ' Farmacias',
  allPharmacySearchesBanner7: 'y elija el tipo que necesita. Para comparar precios, abra ',
  allPharmacySearchesBanner8Bold: 'Mis medicinas',
  allPharmacySearchesBanner9: ' en Mi atención.',
};

export const findcareBanners: FindCareBannerTexts = {
  rxSearchesBannerPellarandORV1: 'Para comparar precios de medicinas, vaya a',
  rxSearchesBannerPellarandORV2Bold: 'Mi atención',
  rxSearchesBannerPellarandORV3: 'y después a',
  rxSearchesBannerPellarandORV4Bold: 'Sus medicinas y su plan.',
};

export const priceNotices: PriceNoticeTexts = {
  providerSearchDisclaimer1: 'Estos precios son estimados. Lo que pague depende de la atención que reciba.',
  providerSearchDisclaimer2: 'Tienen en cuenta lo que ya ha pagado de su deducible.',
  providerSearchDisclaimer3: 'Es posible que médicos y hospitales envíen sus facturas por separado.',
};
