/** Whom to call and where to write, as it stands on the back of every card. */
export const backOfCard = {
  en: [
    'Members: 1-800-555-0100, every day from 8 a.m. to 8 p.m.',
    'Doctors and hospitals: 1-800-555-0110',
    'Pharmacists: 1-800-555-0120',
    'Send claims to P.O. Box 100, Linden, KX 90012.',
    'In an emergency, call 911 or go to the nearest hospital.',
  ],
  es: [
    'Miembros: 1-800-555-0100, todos los días de 8 a.m. a 8 p.m.',
    'Médicos y hospitales: 1-800-555-0110',
    'Farmacias: 1-800-555-0120',
    'Envíe las reclamaciones a P.O. Box 100, Linden, KX 90012.',
    'En una emergencia, llame al 911 o vaya al hospital más cercano.',
  ],
};
