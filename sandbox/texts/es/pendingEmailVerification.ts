import type { PendingEmailTexts } from '../../../src/texts/pendingEmailVerification';

export const pendingEmailVerification: PendingEmailTexts = {
  title: '¿Es este su correo electrónico?',
  message: 'Tenemos la dirección [email]. Confírmela para que le lleguen las noticias de su plan.',
  verifyNow: 'Confirmar ahora',
  later: 'Quizás más tarde',
  legal: 'Usamos su dirección solo para su plan. Puede cambiarla en su cuenta cuando quiera.',
};
