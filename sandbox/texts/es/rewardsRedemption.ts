/*
 * Holds the Spanish wording for moving rewards to a gift card, from the offer through the possible
 * outcomes to the address for letters. The card's web link is spread in first and the texts
 * follow. The strings are templates: nothing here fills in their markers, so the code that shows
 * them has to do it.
 */
import type { RedemptionTexts } from '../../../src/texts/rewardsRedemption';
import { giftCardPage } from '../links';

/**
 * Keep [name], [amount] and [least] as they are, because a translated marker would no longer match
 * its English name. In cardTakesTime the link tag wraps just the words that can be tapped.
 * redeemFailed and redeemNotKnown must stay distinct: the first says that the member still has all
 * rewards, while the second leaves the result open and says that nothing is redeemed twice.
 */
export const redemption: RedemptionTexts = {
  ...giftCardPage,
  wex: 'Wex',

  redemTitle: 'Pase sus recompensas a una tarjeta de regalo',
  redemTitleOf: 'Pase las recompensas de [name] a una tarjeta de regalo',
  redeemAvailable: 'Para su primera tarjeta',
  redeemAvailableReload: 'Disponible para la tarjeta que ya tiene',
  cardGoesTo: 'Por correo postal a',
  cardMailGoesTo: 'Las cartas sobre la tarjeta llegan a',
  noMailingAddress: 'Todavía no tenemos su dirección.',
  keepCardTitle: 'Esta tarjeta se envía una sola vez. Consérvela.',
  keepCardText: 'Las próximas recompensas también irán a ella.',
  redemReloadPar1: 'El dinero suele estar en la tarjeta al día siguiente. No le enviamos otra.',
  redemParagraph1:
    'Puede pagar con la tarjeta en casi todas las tiendas y por internet. No es dinero en efectivo ni se puede volver a cambiar por puntos.',
  redeemNowButton: 'Pedir una tarjeta con [amount]',
  redemReloadCard: 'Pasar [amount] a la tarjeta',
  redemBtnBackTo: 'Volver a recompensas',

  redeemTooLittle: 'Tiene [amount] para canjear. Necesita [least] para pasarlos a una tarjeta de regalo.',
  redeemNothing: 'Ahora no hay nada que canjear. Lo próximo que gane puede ir a una tarjeta de regalo.',
  redeemJoinFirst: 'Primero únase al programa de recompensas. Lo que ha ganado este año también cuenta.',

  redeemDone: 'Sus recompensas van en camino a la tarjeta de regalo.',
  redeemFailed: 'No pudimos canjear sus recompensas. Las conserva todas. Inténtelo de nuevo.',
  redeemNotKnown:
    'Todavía no sabemos si funcionó. Vuelva a comprobarlo en un momento: nada se canjea dos veces.',
  redeemChanged: 'Algo cambió desde que abrió esta página. Revise el monto y la dirección, y toque otra vez.',

  redeemed: 'Canjeado',
  redeemedEarlier: 'En camino',
  redemedJust: 'Su tarjeta va en camino',
  redemJustReload: 'Sus recompensas van a su tarjeta',
  onTheCard: 'En la tarjeta',
  cardTakesTime: 'Tarda unas dos semanas. ¿No llegó? <link="lost">Avísenos</link>',
  whatIsLeft: 'Lo que le queda',
  pointsToRedeem: 'Puntos para canjear ahora',

  checkBalance: 'Ver cuánto hay en su tarjeta',
  redemLostCard: '¿Perdió su tarjeta?',

  changeAddress: 'Cambiar',
  changeAddressTitle: 'Cambiar la dirección',
  changeAddressText: 'A esta dirección le enviamos las cartas, y también su tarjeta de regalo.',
};
