/*
 * Builds the tour's pages about choosing doctors and places of care. Two pages are the same for
 * every plan; the first depends on `isHMO`, and the last on `isMedSupp` and on the prices for a
 * specialist. Those prices are looked up when the page is built and go through `networkTip`, which
 * turns them into one sentence. Nothing is stored between calls.
 */
import { phones } from '../../../src/texts/phones';
import { priceIn, priceOutside } from './prices';
import type { Reader, TourWords } from './words';
import { part, strong, text } from './write';

/** What happens outside the network, which is different for each kind of plan. */
function networkTip({ plan, language, say }: Reader) {
  // Supplements leave here, before a price is looked up, because their advice names no network.
  if (plan.flags.isMedSupp)
    return say(
      'Go to any doctor who takes Medicare. You need no list of ours.',
      'Vaya con cualquier médico que acepte Medicare. No necesita ninguna lista nuestra.',
    );
  // Both prices are already worded in the reader's language. The inside one can hold two prices,
  // joined by a comma, if the plan's networks differ.
  const [inside, outside] = [
    priceIn(plan, 'specialist', language),
    priceOutside(plan, 'specialist', language),
  ];
  // `outside` is undefined when the plan has no value for a network called `OON`, and then the
  // sentence without amounts is used. `say` receives both sentences complete, so the prices are
  // also put into the one that isn't returned.
  return outside
    ? say(
        `A specialist in your network costs you less: ${inside}. Outside of it you pay ${outside}.`,
        `Un especialista de su red le cuesta menos: ${inside}. Fuera de ella paga ${outside}.`,
      )
    : say(
        'Your plan pays for doctors in your network. Outside of it, it pays in an emergency only.',
        'Su plan paga a los médicos de su red. Fuera de ella solo paga en una emergencia.',
      );
}

/** The editors' texts about doctors and places of care. */
export const care: TourWords = {
  // `isHMO` alone decides whether the page speaks of a duty or a choice. Each variant is a
  // highlighted sentence and a plain one, and the space between them belongs to the second.
  providers_pg_1_pcp: ({ plan, say }) => [
    part('header_providers_pg_1_pcp', {
      header: say('The doctor you see first', 'El médico a quien consulta primero'),
      content1: say(
        'Your primary care doctor knows you, keeps you well, and knows which specialist to send you to.',
        'Su médico de cabecera conoce su historia, cuida su salud y sabe qué especialista le conviene.',
      ),
      content2: plan.flags.isHMO
        ? [
            strong(say('Your plan asks you to have one.', 'Su plan le pide que tenga uno.')),
            text(say(' You can change your mind at any time.', ' Puede cambiar de médico cuando quiera.')),
          ]
        : [
            strong(say('You don’t have to choose one.', 'No tiene que elegir uno.')),
            text(say(' But check-ups are easier with one.', ' Pero con uno los chequeos son más fáciles.')),
          ],
    }),
  ],
  // Takes only `say` from the reader, so a text that depends on the plan would need `plan` here
  // first.
  providers_pg_2_saved_providers: ({ say }) => [
    part('header_providers_pg_2_saved_providers', {
      header: say('Your other doctors', 'Sus otros médicos'),
      content1: say(
        'Keep the doctors you like on your care team, and their numbers are always at hand.',
        'Guarde en su equipo a los médicos que le gustan y tendrá siempre a mano sus teléfonos.',
      ),
    }),
  ],
  // The advice names no price, since this page doesn't look at the plan.
  providers_pg_3_urgent_care_vs_er: ({ say }) => [
    part('header_providers_pg_3_urgent_care_vs_er', {
      header: say('Can’t wait, but no emergency?', '¿No puede esperar, pero no es una emergencia?'),
      content1: say(
        'With a fever, a sprain or a small cut, go to urgent care. You needn’t make an appointment.',
        'Con fiebre, un esguince o una herida pequeña, vaya a un centro de atención urgente. No necesita cita.',
      ),
    }),
  ],
  // Keeps the reader whole, because `networkTip` needs the plan and the language besides `say`.
  providers_pg_4_tips: reader => {
    const { say } = reader;
    // The first card's heading tests `isMedSupp` here, and its text tests the same flag in
    // `networkTip`. The two conditions have to stay alike, or a heading about Medicare could stand
    // above a text about networks.
    return [
      part('header_providers_pg_4_tips', {
        header: say('Good to know before a visit', 'Lo que conviene saber antes de una consulta'),
      }),
      part('card_1_providers_pg_4_tips', {
        header: reader.plan.flags.isMedSupp
          ? say('Ask who takes Medicare', 'Pregunte quién acepta Medicare')
          : say('Ask who is in your network', 'Pregunte quién está en su red'),
        content1: networkTip(reader),
      }),
      part('card_2_providers_pg_4_tips', {
        header: say('Bring your member ID card', 'Lleve su tarjeta de miembro'),
        content1: say(
          'With it the office sends the bill to us first, not to you.',
          'Con ella el consultorio nos envía la cuenta primero a nosotros, no a usted.',
        ),
      }),
      part('card_3_providers_pg_4_tips', {
        header: say('Not sure where to go?', '¿No sabe adónde ir?'),
        content1: say(
          `A nurse answers ${phones.nurseLine.hours.en}: ${phones.nurseLine.number}.`,
          `Una enfermera contesta ${phones.nurseLine.hours.es}: ${phones.nurseLine.number}.`,
        ),
      }),
    ];
  },
};
