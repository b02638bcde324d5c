import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Médicos y lugares de atención',
  searching: 'Buscando quién está cerca y acepta su plan …',
  nameTooShort: 'Escriba al menos tres letras del nombre.',
  outsideHospitals: 'Médicos y centros',
  inHospitals: 'Hospitales',
  next: 'Siguiente',
  ownHome: 'Su casa',
  ownPosition: 'Usted está aquí',
  offlineTitle: 'No hay conexión',
  offlineText:
    'Su búsqueda no se pierde. Inténtelo cuando el teléfono tenga conexión; quizá ya pueda llamar.',
  slowTitle: 'Esto tarda más de lo normal',
  slowText: 'Muchas personas están buscando ahora. Inténtelo en un minuto: su búsqueda no se pierde.',
  refusedTitle: 'La búsqueda no funciona ahora',
  refusedText: 'Es culpa nuestra. Inténtelo otra vez o llame al número de su tarjeta: buscamos por usted.',
  brokenTitle: 'Ahora no podemos mostrar la lista',
  brokenText: 'No llegó completa. Inténtelo otra vez: su búsqueda no se pierde.',
  partAwayTitle: 'Allí no podemos estimar tratamientos',
  partAwayText:
    'Los estimados usan médicos y centros de la red de su plan, que termina en el límite del estado.',
  neutralNotificationOne: 'También puede',
  neutralNotificationLinkDesc: 'dejar que su plan elija un médico',
  neutralNotificationLink: 'https://example.com/es/elegir-por-usted',
  neutralNotificationTwo: 'que tenga lugar para usted.',
};
