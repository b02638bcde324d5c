import type { SummaryTexts } from '../../../../src/texts/onboarding/summary';

const takeTour = 'Hacer el recorrido';
const chooseDoctor = 'Elegir un médico';
const doctorTitle = 'Elija su médico de cabecera';
const doctorTitlePPO = 'Busque un médico que le conozca';
const whatItCovers = 'Vea qué cubre su plan';

export const summary: SummaryTexts = {
  surveyEnd: 'Eso es todo sobre su salud por ahora',
  tourEnd: 'Este es su plan en pocas palabras',
  accountEnd: 'Su cuenta está lista',
  hraCompletedTitle: 'Ya sabe qué esperar',
  hraCompletedDescription: 'Faltan las preguntas. Contéstelas aquí o llámenos cuando tenga diez minutos.',
  leftToDo: 'Lo que falta puede esperar hasta que le venga bien.',
  nothingLeft: 'Ya completó los primeros pasos.',
  backToHome: 'Volver al inicio',

  finishAccountHeader: 'Configure su cuenta',
  finishAccountHeaderGrpPreAca: 'Revise su cuenta',
  finishAccountSubHeader: 'Díganos cómo comunicarnos con usted y qué prefiere leer en línea.',
  finishAccountSubHeaderGrpPreAca: 'Vea si tenemos bien su dirección, su correo electrónico y su teléfono.',
  dashboardSection1ButtonM: 'Preparar mi cuenta',
  dashboardSection2ButtonGrpPreAca: 'Revisar mi cuenta',

  dashboardSection2GrpPreAca: whatItCovers,
  explorePlan: 'Explore su plan',
  explorePlanGrpPreAca: whatItCovers,
  explorePlanDesc: 'Vea qué paga su plan de Medicare y qué le ofrece además de las consultas.',
  explorePlanDescriptionGroup: 'Vea cuánto le cuesta una consulta y qué médicos trabajan con su plan.',
  explorePlanDescriptionIU65: 'Vea cuánto cuesta una consulta, adónde ir y qué paga su plan.',
  dashboardSection2ButtonMORV: takeTour,
  learnMoreButtonGrpPreAca: takeTour,
  learnMoreButton: takeTour,
  exploreNow: takeTour,

  pcpTitle: doctorTitle,
  pcpTitlePPO: doctorTitlePPO,
  pcpModuleDesc: 'Alguien que le conoce y le guía al especialista adecuado.',
  pcpModuleDescPPO: 'Su plan no lo exige, pero conviene que siempre le atienda el mismo médico.',
  pcpModuleDescButton: chooseDoctor,
  accountCompletePrimaryCareLabel: doctorTitle,
  accountCompletePrimaryCareLabelPPO: doctorTitlePPO,
  healthSurveyDesc: 'La primera persona a quien llamar cuando algo anda mal.',
  healthSurveyButton: chooseDoctor,

  contactSection: 'Sus datos de contacto',
  communicationSection: 'Qué podemos enviarle',
};
