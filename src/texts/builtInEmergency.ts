import { phones } from './phones';

const { emergency, crisis, nurseLine } = phones;

/**
 * Where to call if somebody is in danger. These texts are part of the app, in both languages, so that they don't depend
 * on the back end.
 */
export const emergencyTexts = {
  en: {
    inEmergency: 'In an emergency',
    whereToCall: `Is a life in danger? Call ${emergency.number}. Thoughts of harming yourself? Call ${crisis.number}.`,
    callEmergency: `Call ${emergency.number}`,
    callCrisis: `Call ${crisis.number}`,
    emergencyNumber: `Emergency? Call ${emergency.number}`,
    crisisNumber: `In a crisis? Call ${crisis.number}`,
    askNurse: 'Ask a nurse',
    callNurse: `Ask a nurse, ${nurseLine.hours.en}`,
  },
  es: {
    inEmergency: 'En una emergencia',
    whereToCall: `¿Hay una vida en peligro? Llame al ${emergency.number}. ¿Piensa en hacerse daño? Llame al ${crisis.number}.`,
    callEmergency: `Llamar al ${emergency.number}`,
    callCrisis: `Llamar al ${crisis.number}`,
    emergencyNumber: `¿Emergencia? Llame al ${emergency.number}`,
    crisisNumber: `¿En crisis? Llame al ${crisis.number}`,
    askNurse: 'Preguntar a una enfermera',
    callNurse: `Preguntar a una enfermera, ${nurseLine.hours.es}`,
  },
};
