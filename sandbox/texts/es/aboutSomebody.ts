import type { AboutSomebodyTexts } from '../../../src/texts/aboutSomebody';

export const aboutSomebody: AboutSomebodyTexts = {
  careTeam: {
    choosePcp: 'Elegir para [member]',
    searchPcp: 'Elija el médico de cabecera de [member]',
    searchPcpText:
      '[member] acude primero a este médico, para chequeos y cuando no se sienta bien. Él sabe adónde ir después.',
    pcpChooseDateTitle: '¿Cuándo empieza [name] como médico de cabecera de [member]?',
    pcpSureTitle: '¿Elegir a [name] como médico de cabecera de [member]?',
    pcpChanged: '[member] ya tiene nuevo médico',
    pcpFrom: '[name] será el médico de cabecera de [member] desde el [date]. Hasta entonces nada cambia.',
    pcpNow: '[name] es el médico de cabecera de [member] desde hoy.',
    pcpNext:
      'Ya puede pedir la primera cita. Diga que [member] es paciente nuevo y lleve la tarjeta de miembro de [member].',
    pcpNextFrom:
      'Ya puede pedir una cita para el [date] o más tarde. Diga que [member] es paciente nuevo y lleve la tarjeta de miembro de [member].',
    removed: '[name] ya no está en el equipo médico de [member].',
    relationship: 'Relación con [member]',
    inviteMem: 'Ya hay dos personas que actúan por [member]',
  },
  providerSearch: {
    home: 'la casa de [member]',
    pCareDoctor: 'Médico de cabecera de [member]',
    nextDoctor: 'Próximo médico de cabecera de [member]',
    inNetwork: 'En la red de [member]',
    notYetInNetwork: 'No está en la red de [member] hasta el [date]',
    notInNetwork: 'Ya no está en la red de [member]',
    planOver: 'El plan de [member] ya terminó',
    askNetwork: 'Pregunte si aceptan el plan de [member]',
    careTeamAdded: 'ya está en el equipo médico de [member].',
    careTeamRemoved: 'ya no está en el equipo médico de [member].',
    careTeamLink: 'Ver el equipo médico de [member]',
    addCareteamError:
      'No pudimos cambiar el equipo médico de [member]. No se perdió nada: inténtelo de nuevo.',
  },
  myAccount: {
    caregiverLandingDescription:
      'Ayudan a [member] con su plan. [member] decide qué pueden hacer, y puede terminarlo en cualquier momento.',
    noCaregivers: 'Todavía nadie ayuda a [member] con su plan.',
    caregiverRemoved: '[name] ya no puede ver el plan de [member] ni ayudar con él.',
    personTitle: '¿Quién va a ayudar a [member]?',
    caregiverAccessRadioSubHeader2: 'Puede mirar y actuar por [member].',
    seesPlan: 'Ve el plan, las reclamaciones y los médicos de [member]',
    changesNothing: 'No puede cambiar la dirección ni el médico de [member]',
    changesPlan: 'Puede cambiar la dirección o el médico de [member]',
    enoughEditors: 'Pueden actuar por [member] dos personas como máximo, y ya lo hacen [names].',
    legalTitle: 'Documentos legales de [member]',
    contactTitle: 'Cómo nos comunicamos con [member]',
    communicationSettings: '¿Cómo podemos comunicarnos con [member]?',
    textTo: 'Mensajes de texto al teléfono de [member]',
    changeContactData: 'Cambiar el correo o el teléfono de [member]',
    salesCallsNote: '¿Podemos llamar a [member] con ofertas? Es publicidad.',
    agreeToAddress: 'Sí, esta es la dirección de [member].',
    addressTermsTitle: '¿[member] recibe aquí su correo?',
    addressTerms: 'Desde ahora enviaremos allí el correo de [member].',
    dependent: 'Cuentas para la familia de [member]',
    dependentSubHeader: 'Cada adulto del plan de [member] puede tener una.',
    appsRead: '[count] [count:aplicación lee|aplicaciones leen] los datos de [member]',
    noAppReads: 'Ninguna aplicación lee los datos de [member]',
    appsNote: '[member] les dio permiso. Usted puede terminarlo cualquier día.',
  },
  taxStatements: {
    intro:
      'El formulario 1095-B muestra que [member] tuvo cobertura de salud. Puede hacer falta para sus impuestos.',
    consentTerms: 'Acepto que los formularios de impuestos de [member] lleguen por vía electrónica.',
    consentButton: 'Recibir aquí los formularios de [member]',
    concentTaxModalText: '¿Recibir aquí los formularios de [member]?',
    termsTaxSectionText1: 'Los formularios de [member] llegan aquí.',
    withdrawConsentTitle: 'Volver a recibir en papel los formularios de [member]',
    withdrawConsentDesc: 'Imprimiremos los formularios y los enviaremos a la dirección de [member].',
    withdrawConsentTerms: 'Ya no quiero que los formularios de [member] lleguen por vía electrónica.',
    currentAddressVerify: 'Enviamos una copia a la dirección de [member]. Tarda hasta diez días.',
    currentAddressFile: 'Dirección de [member]',
    mailButtonTitle: 'Enviar a [member] una copia en papel',
  },
  documentAndForms: {
    eocText: 'Enviamos a [member] en papel lo que usted elija, sin costo. Tarda hasta diez días.',
    order: 'Enviarlos a [member]',
  },
  pendingEmailVerification: {
    title: '¿Es este el correo de [member]?',
    message:
      'Tenemos [email] para [member]. Una comprobación rápida asegura que le lleguen las noticias del plan.',
    legal: 'Usamos la dirección solo para el plan de [member]. Puede cambiarla en la cuenta cuando quiera.',
  },
  idCard: {
    mailQuestion: '¿Enviar una tarjeta nueva a [member]?',
    changeMailAddress: 'Cambiar la dirección de [member]',
    successMailMessage:
      'Llegará al buzón de [member] en una semana, más o menos. Mientras tanto, use la tarjeta de la aplicación.',
  },
};
