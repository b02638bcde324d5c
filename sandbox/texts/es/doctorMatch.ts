/*
 * Holds the Spanish texts of a short questionnaire that finds doctors, and of its results. Five
 * questions come in order: kind of care, place, language, gender and office hours. The answers to
 * the later ones are treated as wishes, so the result texts also cover doctors who miss some of
 * them.
 */
import type { DoctorMatchTexts } from '../../../src/texts/doctorMatch';

/**
 * The texts ending in `Next` announce the coming question, and `hoursNext` says that one question
 * is left, so reordering or adding questions means rewording them. `[count]` stands for questions
 * in `question`, for doctors in `bestTitle` and for wishes in `ofWishes`. A single match needs
 * `oneBestTitle`, since `bestTitle` is plural. `[miles:milla|millas]` holds both forms: "A 1
 * milla", "A 5 millas". `noneTitle` suggests a wider search, which would not help in the
 * `noNetworkTitle` case, where the plan has no network at all.
 */
export const doctorMatch: DoctorMatchTexts = {
  question: 'Pregunta [step] de [count]',
  next: 'Siguiente',
  wishesSoFar: 'Lo que ha pedido hasta ahora',
  noPref: 'Sin preferencia',

  kindTitle: '¿Qué tipo de médico necesita?',
  kindName: 'La atención',
  pcd: 'Un médico de cabecera',
  specialist: 'Un especialista',
  mentalHealthProfessional: 'Alguien para mi salud mental',
  field: '¿Cuál?',
  kindMissing: 'Elija qué tipo de médico necesita.',
  placeNext: 'Después: dónde buscar.',
  languageNext: 'Después: en qué idioma prefiere hablar.',
  genderNext: 'Después: si prefiere un médico o una médica.',
  hoursNext: 'Queda una pregunta: el horario del consultorio.',
  matchesNext: 'Después: los médicos que le convienen.',

  placeTitle: '¿Dónde buscamos?',
  placeName: 'El lugar',
  pleaseSelect: '¿Cómo prefiere que le atiendan?',
  physicalLocation: 'En un consultorio',
  virtualOnlyProviders: 'Por video',
  searchRadius: '¿Hasta qué distancia iría?',

  languageTitle: '¿Qué idioma debe hablar el médico?',
  languageName: 'El médico',
  wishNote: 'Es una preferencia, no una condición. Quienes cumplen lo demás siguen en su lista.',

  genderTitle: '¿Prefiere un médico o una médica?',
  genderName: 'El médico',
  man: 'Un hombre',
  woman: 'Una mujer',

  hoursTitle: '¿Cuándo debe estar abierto el consultorio?',
  hoursName: 'El consultorio',
  choicesFailed: 'No se cargaron las opciones. Inténtelo de nuevo o siga sin esta preferencia.',

  bestTitle: 'Los [count] que mejor le convienen',
  oneBestTitle: 'Quien mejor le conviene',
  allTitle: 'Todos los resultados',
  youAskedFor: 'Usted pidió:',
  editPreferences: 'Cambiar mis preferencias',
  startNewSearch: 'Empezar otra búsqueda',
  seeAllMatches: 'Ver todos los resultados',
  allNote: 'En esta lista hay también médicos que solo atienden en su consultorio.',
  noneTitle: 'Nadie cumple todo esto',
  noneMessage: 'Busque más lejos o elija otro tipo de médico.',
  noNetworkTitle: 'Su plan no tiene una red de médicos',
  noNetworkMessage:
    'Por eso no podemos proponerle a nadie. En Ayuda pueden decirle a qué médicos les paga su plan.',

  fits: 'Cumple',
  ofWishes: '[met] de [count]',
  wishes: 'preferencias',
  notMet: 'No es lo que pidió:',
  away: 'A [miles] [miles:milla|millas]',
  speaks: 'Habla: [language]',
  speaksNo: 'No habla: [language]',
  otherHours: 'Otro horario',
};
