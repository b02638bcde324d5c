/*
 * Holds the text of the member's contract in both languages and lays it out as pages of lines.
 * `chaptersOfContract` turns each chapter into one list: the title, an empty line, then its
 * paragraphs in the chosen language. The first chapter thus becomes three strings. The last one
 * becomes four, because the link to the website is added to it. `site` is joined directly to
 * "/pages", so it should come without a slash at its end. For Spanish, the link goes through
 * "/pages/es/", otherwise through "/pages/".
 */
import type { Language } from '../../src/services/member/session';
import { type Words, words } from '../words';

/**
 * The order in `CHAPTERS` carries meaning. The link is added to whichever chapter stands last, and
 * the text of chapter 11 ends with a colon that leads to it. A new chapter therefore belongs
 * before that one, or the colon would lead nowhere and the link would follow the wrong text.
 */
interface Chapter {
  /**
   * The number is part of the text, in both languages, and isn't worked out from the place in the
   * list. Inserting or moving a chapter means changing the numbers of those after it by hand,
   * twice for each.
   */
  title: Words;
  /**
   * Each entry becomes one string of the page, in this order. The empty line under the title is
   * added later, so it doesn't belong here. The link isn't here either, because it depends on
   * `site`, which is only known when the pages are made.
   */
  lines: readonly Words[];
}

/** In terms that hold for every demo plan. What differs is in the plan's benefits. */
const CHAPTERS: readonly Chapter[] = [
  {
    title: words('1. How to use this contract', '1. Cómo usar este contrato'),
    lines: [
      words(
        'This contract says what your plan promises you, and what it expects from you. Keep it as long as you are a member. Each chapter stands for itself: read the one that you need.',
        'Este contrato dice lo que su plan le promete y lo que espera de usted. Guárdelo mientras sea miembro. Cada capítulo se entiende por sí solo: lea el que necesite.',
      ),
    ],
  },
  {
    title: words('2. Your member ID card', '2. Su tarjeta de miembro'),
    lines: [
      words(
        'Show your card whenever you get care. Nobody else may use it. If you lose it, order a new one in the app. Until it arrives, the card in the app is just as good.',
        'Muestre su tarjeta cada vez que reciba atención. Nadie más puede usarla. Si la pierde, pida otra en la aplicación. Mientras llega, la tarjeta de la aplicación vale lo mismo.',
      ),
    ],
  },
  {
    title: words('3. What your plan pays for', '3. Lo que paga su plan'),
    lines: [
      words(
        'Your benefits in the app list each kind of care that your plan pays for, and what you pay yourself.',
        'Sus beneficios en la aplicación muestran cada tipo de atención que paga su plan y lo que paga usted.',
      ),
    ],
  },
  {
    title: words('4. What your plan doesn’t pay for', '4. Lo que su plan no paga'),
    lines: [
      words(
        'Your plan doesn’t pay for care that you got before it started or after it ended, or for care that somebody else has to pay for, such as an insurance after an accident.',
        'Su plan no paga la atención que recibió antes de que empezara o después de que terminara, ni la que debe pagar alguien más, como un seguro después de un accidente.',
      ),
    ],
  },
  {
    title: words('5. Care that we approve first', '5. Atención que aprobamos antes'),
    lines: [
      words(
        'For some care, your doctor has to ask us first. Your benefits say for which. You never need our approval in an emergency.',
        'Para cierta atención, su médico debe pedirnos permiso antes. Sus beneficios dicen para cuál. En una emergencia nunca necesita nuestra aprobación.',
      ),
    ],
  },
  {
    title: words('6. Emergencies', '6. Emergencias'),
    lines: [
      words(
        'If somebody’s life may be in danger, call 911. Don’t call us first.',
        'Si la vida de alguien puede estar en peligro, llame al 911. No nos llame antes a nosotros.',
      ),
    ],
  },
  {
    title: words('7. Your premium', '7. Su prima'),
    lines: [
      words(
        'The premium keeps your plan running. Your bill says how much it is, and by when it has to arrive. If you can’t pay in time, call us before that day.',
        'La prima mantiene su plan en vigor. Su factura dice cuánto es y a más tardar cuándo debe llegar. Si no puede pagar a tiempo, llámenos antes de ese día.',
      ),
    ],
  },
  {
    title: words('8. Claims', '8. Reclamaciones'),
    lines: [
      words(
        'Usually, whoever treats you sends us the bill. If you have paid it yourself, send us the bill and the receipt with a claim form.',
        'Por lo general, quien le atiende nos envía la factura. Si la pagó usted, envíenos la factura y el recibo con un formulario de reclamación.',
      ),
    ],
  },
  {
    title: words('9. If you disagree with us', '9. Si no está de acuerdo con nosotros'),
    lines: [
      words(
        'You can appeal each decision. The letter that tells you of it also says how, and by when. Somebody whom you trust may do it for you.',
        'Puede apelar cada decisión. La carta que se la comunica también dice cómo y a más tardar cuándo. Puede hacerlo por usted alguien de su confianza.',
      ),
    ],
  },
  {
    title: words('10. Your data', '10. Sus datos'),
    lines: [
      words(
        'We only use what we know about your health to run your plan. You may see it, have it corrected, and say who else may see it.',
        'Solo usamos lo que sabemos de su salud para administrar su plan. Puede verlo, hacer que se corrija y decir quién más puede verlo.',
      ),
    ],
  },
  {
    title: words('11. Where to find out more', '11. Dónde saber más'),
    lines: [
      words(
        'Our website tells you more about your rights:',
        'Nuestro sitio web le dice más sobre sus derechos:',
      ),
    ],
  },
];

/** Each chapter has a page of its own. The last one ends with a link to the plan's website. */
export const chaptersOfContract = (language: Language, site: string) =>
  CHAPTERS.map(({ title, lines }, place) => [
    title[language],
    '',
    ...lines.map(line => line[language]),
    ...(place === CHAPTERS.length - 1 ? [`${site}/pages/${language === 'es' ? 'es/' : ''}your-rights`] : []),
  ]);
