import type { LandingTexts } from '../../../../src/texts/onboarding/landing';

export const landing: LandingTexts = {
  dashboardTitle: 'Empiece con su plan',
  timeInAll: '<b>Unos [minutes] [minutes:minuto|minutos]</b> en total.',
  dasboardDesc: 'Pare cuando quiera: guardamos su lugar.',
  noTimeNow:
    '<b>¿No tiene tiempo ahora?</b> Su plan ya funciona. Estas tareas le esperan en la página de inicio.',
  toHome: 'Ir a la página de inicio',
  allDoneTitle: 'Ya está todo listo',
  allDone: 'Ya completó los primeros pasos. Su plan está listo para cuando lo necesite.',
  nearlyDoneTitle: 'Ya casi termina',
  restAtHome: 'Lo que falta le espera en la página de inicio.',
  tourAgain: 'Ver otra vez el recorrido por su plan',
  noStepsTitle: 'No hay nada que preparar',
  noSteps: 'Su plan ya funciona. No tiene que hacer nada.',

  dashboardSection1: 'Configure su cuenta',
  dashboardSection1Time: '[minutes] [minutes:minuto|minutos] · cómo comunicarnos con usted',
  dashboardSubSection1:
    'Revise su dirección y su teléfono. Después elija qué le llega por correo electrónico, por mensaje de texto o en papel.',
  dashboardSection1Button: 'Empezar con mi cuenta',
  dashboardSection2: 'Explore su plan',
  dashboardSection2Time: '[minutes] [minutes:minuto|minutos] · costos, médicos, medicinas',
  dashboardSubSection2: 'Vea cuánto le cuesta una consulta, adónde ir y qué paga su plan.',
  dashboardSection2Button: 'Empezar ahora',
  dashboardSection3: 'Cuéntenos de su salud',
  dashboardSection3Time: '[minutes] [minutes:minuto|minutos] · cómo se siente',
  dashboardSubSection3:
    'Le preguntamos cómo está para sugerirle la ayuda que le conviene. Puede omitir las preguntas.',
  dashboardSection3Button: 'Empezar con mi salud',
};
