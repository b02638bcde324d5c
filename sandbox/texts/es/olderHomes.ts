import type { OlderHomeTexts } from '../../../src/texts/olderHomes';

export const olderHomes: OlderHomeTexts = {
  morningGreeting: 'Buenos días',
  afternoonGreeting: 'Buenas tardes',
  eveningGreeting: 'Buenas noches',

  orvBannerFlag: 'Y',
  orvBannerText: 'En enero, algunas farmacias dejan nuestra red.',
  orvBannerSubTextOne: 'Vea cuáles son.',
  orvBannerLink: 'https://example.com/es/cambios-en-las-farmacias',
  orvBannerSubTextTwo: '¿La suya está en la lista?',
  orvBannerSubTextThree: 'Encuentre otra cerca de usted.',
  orvBannerLinkTwo: 'https://example.com/es/farmacias',
  orvBannerSubTextFour: '',

  manageShortcuts: 'Editar los accesos',
  pleaseAddRemoveShortcuts: 'Todavía no hay cambios. Primero agregue o quite un acceso.',

  taskDone: 'Ya lo hice',
  taskDismiss: 'Quitar',
  moreTasks: 'Buscar más consejos',
  help: 'Ayuda',
};
