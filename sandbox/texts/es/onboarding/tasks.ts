import type { TaskTexts } from '../../../../src/texts/onboarding/tasks';

export const tasks: TaskTexts = {
  heading: 'Empiece con su plan',
  lead: 'Unos minutos ahora le ahorran tiempo cuando necesite atención.',
  done: 'Listo',
  showMore: 'Mostrar más',
  showLess: 'Mostrar menos',
  notRightNow: 'Ahora no',
  dontAskAgain: 'No volver a preguntar',
  ubypUnavailableTitle:
    'Ahora no podemos mostrar sus <b>primeros pasos</b>. Los encontrará aquí cuando vuelva.',
  surveyOnWeb: 'Responder la encuesta de salud en nuestro sitio',
  registerOnWeb: 'Inscribirse en programas de salud',

  ACCOUNT_SET_UP_title: 'Configure su cuenta',
  ACCOUNT_SET_UP_text: 'Díganos cómo comunicarnos con usted y qué cartas prefiere leer en línea.',
  ACCOUNT_SET_UP_button: 'Configurar mi cuenta',
  EXPLORE_MY_PLAN_title: 'Explore su plan',
  EXPLORE_MY_PLAN_text: 'Vea cuánto cuesta una consulta, adónde ir y qué paga su plan.',
  EXPLORE_MY_PLAN_button: 'Hacer el recorrido',
  HEALTH_SURVEY_title: 'Cuéntenos de su salud',
  HEALTH_SURVEY_text: 'Dos preguntas cortas para mostrarle lo que le conviene.',
  HEALTH_SURVEY_textM: 'Una vez al año le preguntamos cómo está y qué ayuda necesita.',
  HEALTH_SURVEY_button: 'Responder las preguntas',
  SELECT_MY_PCP_title: 'Elija su médico de cabecera',
  SELECT_MY_PCP_text: 'Alguien que le conoce y le guía al especialista adecuado.',
  SELECT_MY_PCP_button: 'Elegir un médico',
  MEDICARE_AGEIN_TASK_title: 'Prepárese para Medicare',
  MEDICARE_AGEIN_TASK_text: 'Sepa qué cambia al cumplir 65 años y qué hacer en cada momento.',
  MEDICARE_AGEIN_TASK_button: 'Ver qué hacer',
};
