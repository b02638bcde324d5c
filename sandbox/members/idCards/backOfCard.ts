import { phones } from '../../../src/texts/phones';
import { addresses } from '../../texts/addresses';

const { memberServices, providers, pharmacy } = phones;

/** Phone numbers and addresses on the back of every card. */
export const backOfCard = {
  en: [
    `Members: ${memberServices.number}, ${memberServices.hours.en}`,
    `Doctors and hospitals: ${providers.number}`,
    `Pharmacists: ${pharmacy.number}`,
    `Send claims to ${addresses.claims.line}.`,
    'In an emergency, call 911 or go to the nearest hospital.',
  ],
  es: [
    `Miembros: ${memberServices.number}, ${memberServices.hours.es}`,
    `Médicos y hospitales: ${providers.number}`,
    `Farmacias: ${pharmacy.number}`,
    `Envíe las reclamaciones a ${addresses.claims.line}.`,
    'En una emergencia, llame al 911 o vaya al hospital más cercano.',
  ],
};
