/*
 * Builds the tour's pages about pharmacies, prices of medicine and ways to save. The page about
 * tiers has two forms, chosen by the `medicare` flag: one lists the plan's prices, the other names
 * none. The page about phases lists them too, through the same `medicinePrices`, so both show the
 * same amounts for the same plan and language. Links are read once at loading, prices each time a
 * page is built.
 */
import { educationLinks } from '../../texts/links';
import { medicinePrices } from './prices';
import type { Reader, TourWords } from './words';
import { link, part, point, strong, text } from './write';

/**
 * Taken out when the module loads, so a missing `pharmacy` group would stop the import, not just
 * one page.
 */
const { drugListLink, priceCheckLink, deliveryLinks } = educationLinks.pharmacy;
/**
 * Skips the first delivery link and takes the second, so the order of that list matters. The
 * default keeps this a string, as `link` requires, if the list is shorter.
 */
const [, byMail = ''] = deliveryLinks;

/** How the price depends on the kind of medicine, for plans without coverage phases. */
const tiers = ({ plan, language, say }: Reader) => [
  part('header_prescriptions_pg_2_drug_tiers', {
    header: say('What your medicine costs', 'Lo que cuesta su medicina'),
    content1: [
      text(
        say('Your plan sorts medicines into three tiers. ', 'Su plan ordena las medicinas en tres niveles. '),
      ),
      strong(say('Generic ones cost you least', 'Las genéricas son las que menos le cuestan')),
      text(say(' and work the same.', ' y tienen el mismo efecto.')),
    ],
    content2: [
      ...medicinePrices(plan, language).map(price => point(price)),
      // The app explains these words.
      text(say('Preventive medicine', 'Medicina preventiva')),
    ],
    button1: [link(say('See my covered medicines', 'Ver mis medicinas cubiertas'), drugListLink)],
  }),
  part(`card_1_prescriptions_pg_2_drug_tiers_${plan.flags.isGroup ? 'group' : 'iu65'}`, {
    content1: say(
      'Specialty medicine treats rare or serious conditions. Your doctor asks us for approval first.',
      'La medicina especializada es para enfermedades raras o graves. Su médico nos pide antes la aprobación.',
    ),
  }),
];

/**
 * Has the same part name and heading as the form with prices, but no list, button or second card.
 * Code that looks for the header by name finds it in both forms.
 */
const medicareTiers = ({ say }: Reader) => [
  part('header_prescriptions_pg_2_drug_tiers', {
    header: say('What your medicine costs', 'Lo que cuesta su medicina'),
    content1: say(
      'You pay the same at every pharmacy in your network, for 30 days of medicine.',
      'Paga lo mismo en todas las farmacias de su red, por medicina para 30 días.',
    ),
  }),
];

/** The editors' texts about medicines. */
export const medicines: TourWords = {
  // The same for every plan. The questions are separate points, so each becomes a list item of its
  // own, while the plain string above them stays running text.
  prescriptions_pg_1_pharmacy_questions: ({ say }) => [
    part('header_prescriptions_pg_1_pharmacy_questions', {
      header: say('Where to get your medicine', 'Dónde recoger su medicina'),
      content1: say(
        'Bring your prescription and your member ID card to a pharmacy in your network.',
        'Lleve la receta y su tarjeta de miembro a una farmacia de su red.',
      ),
    }),
    part('card_1_prescriptions_pg_1_pharmacy_questions', {
      header: say('Ask the pharmacist', 'Pregunte en la farmacia'),
      content1: [
        point(say('Is there a generic that costs less?', '¿Hay una genérica que cueste menos?')),
        point(say('Can I get 90 days at once?', '¿Me puede dar medicina para 90 días?')),
        point(say('Does it go with what I take already?', '¿Se lleva bien con lo que ya tomo?')),
      ],
    }),
  ],
  // Chooses the function first and then calls it, so only the chosen form is built and no prices
  // are looked up for a plan with the `medicare` flag.
  prescriptions_pg_2_drug_tiers: reader => (reader.plan.flags.medicare ? medicareTiers : tiers)(reader),
  // Each phase follows one pattern: `content1` says what happens, and `content2` starts with the
  // amount and then says when the phase ends or what follows. The `$0` of phases 1 and 3 is fixed
  // text; only phase 2 reads the plan. No flag is tested here, so the page suits only plans
  // without a deductible for medicine. In phase 2 the prices are joined by line breaks into a
  // single point, which keeps the amount in first place: three kinds of medicine make one list
  // item with three lines, and the two explanations stay second and third.
  prescriptions_pg_1_phases_of_coverage: ({ plan, language, say }) => [
    part('header_prescriptions_pg_1_phases_of_coverage', {
      header: say('What you pay through the year', 'Lo que paga a lo largo del año'),
      content1: say(
        'Your share of the price changes as the year goes on. It starts over each January.',
        'Su parte del precio cambia durante el año. Cada enero vuelve a empezar.',
      ),
    }),
    part('phase_1_prescriptions_pg_1_phases_of_coverage', {
      header: say('1. Deductible', '1. Deducible'),
      content1: [
        point(say('Your plan has none', 'Su plan no tiene')),
        point(
          say(
            'With other plans members pay the full price first. Yours helps from the first prescription.',
            'En otros planes se paga primero el precio completo. El suyo ayuda desde la primera receta.',
          ),
        ),
      ],
      content2: [point('$0'), point(say('You start with phase 2.', 'Usted empieza en la fase 2.'))],
    }),
    part('phase_2_prescriptions_pg_1_phases_of_coverage', {
      header: say('2. Your copay', '2. Su copago'),
      content1: [
        point(say('You pay a part', 'Usted paga una parte')),
        point(
          say(
            'How much depends on the medicine. Your plan pays the rest.',
            'Cuánto, depende de la medicina. Su plan paga lo demás.',
          ),
        ),
      ],
      content2: [
        point(medicinePrices(plan, language).join('\n')),
        point(say('Until you reach the yearly limit.', 'Hasta que llegue al límite anual.')),
        point(
          say(
            'Medicare sets this limit each year. What you pay for covered medicine counts toward it.',
            'Medicare fija este límite cada año. Cuenta lo que usted paga por medicinas cubiertas.',
          ),
        ),
      ],
    }),
    part('phase_3_prescriptions_pg_1_phases_of_coverage', {
      header: say('3. After the limit', '3. Después del límite'),
      content1: [
        point(say('You pay nothing more', 'Ya no paga nada')),
        point(
          say(
            'Your plan and Medicare pay for all your covered medicine.',
            'Su plan y Medicare pagan todas sus medicinas cubiertas.',
          ),
        ),
        point(say('Your premium stays as it is.', 'Su prima mensual sigue igual.')),
      ],
      content2: [point('$0'), point(say('Until December 31.', 'Hasta el 31 de diciembre.'))],
    }),
  ],
  // Looks at neither plan nor prices, so the cards speak of lower costs without amounts and leave
  // those to the linked pages. The first button uses the second delivery link, the other one the
  // price check.
  prescriptions_pg_3_tips: ({ say }) => [
    part('header_prescriptions_pg_3_tips', {
      header: say('Pay less for your medicine', 'Pague menos por su medicina'),
    }),
    part('card_1_prescriptions_pg_3_tips', {
      header: say('Have it delivered', 'Recíbala en casa'),
      content1: say(
        'Get 90 days at once of medicine that you always take. Delivery is free.',
        'Pida para 90 días la medicina que toma siempre. El envío es gratis.',
      ),
      button1: [link(say('Order by mail', 'Pedir por correo postal'), byMail)],
    }),
    part('card_2_prescriptions_pg_3_tips', {
      header: say('Know the price before you go', 'Sepa el precio antes de ir'),
      content1: say(
        'Look up your medicine. Perhaps there is a generic that costs you less.',
        'Busque su medicina. Quizás haya una genérica que le cueste menos.',
      ),
      button1: [link(say('Compare prices', 'Comparar precios'), priceCheckLink)],
    }),
  ],
};
