import type { careCards as english } from '../en/careCards';

export const careCards: typeof english = {
  checkupTitle: 'Es hora de su chequeo anual',
  checkupText: 'Su plan lo paga por completo. Usted gana $25 si va.',
  checkupButton: 'Buscar un médico',
  fluShotTitle: 'Vacúnese contra la gripe',
  fluShotText: 'Son cinco minutos en una farmacia cercana.',
  fluShotButton: 'Buscar una farmacia',
  screeningTitle: 'Estudios que convienen a su edad',
  screeningText: 'Su plan los paga. <a href="https://example.com/screenings">Ver la lista</a>',
  screeningButton: 'Hacer una cita',
  walksTitle: 'Sus caminatas valen una recompensa',
  walksText: 'Vea qué cuenta y cuánto tiene.',
  walksButton: 'Ver recompensas',
  healthQuestionsTitle: 'Responda sus preguntas anuales de salud',
  healthQuestionsText:
    'Diez minutos que ayudan a su equipo médico: • Sus medicinas • Cómo se siente • Qué necesita en casa Tenga en cuenta: sus respuestas nunca cambian su cobertura.*',
  healthQuestionsButton: 'Empezar',
  safeHomeTitle: 'Evite caídas en su casa',
  safeHomeText: 'Una enfermera revisa con usted cada habitación, por teléfono.',
  safeHomeButton: 'Llamar ahora',
  renewalTitle: 'Conserve su plan el próximo año',
  renewalText: 'Avísenos antes del 15 de enero y nada cambia para usted.',
  renewalButton: 'Renovar mi plan',
};
