/*
 * Holds the conversations that fill the sandbox's letter boxes, in English and Spanish, with ages
 * in hours instead of dates. storiesOf returns the handwritten ones for a contract number, and
 * routineOf generates a long series from the same material for the contracts in FULL. Stories that
 * differ only in a sentence or an answer are made by knee and premium. The table of stories is
 * filled while the module loads and calls premiumOf, so the stories that premiumOf returns have to
 * be declared above it.
 */
import type { Language } from '../../src/services/member/session';
import type { ServiceName } from '../members/claims/catalogue';
import { nextHoliday } from '../members/days';
import { PREMIUMS } from '../payments/premiums';
import { pick } from '../table';
import type { Words } from '../words';
import type { TopicName } from './topics';

/**
 * The name and the lines both exist in each language, so a document can be shown in the language
 * of its reader.
 */
interface ToldFile {
  name: Words;
  /** The document's lines. */
  lines: Readonly<Record<Language, readonly string[]>>;
}

interface ToldLetter {
  /**
   * Keep the exact spelling: records.ts compares with "plan", asks for letters by "Member", and
   * passes on any sender but the plan unchanged.
   */
  by: 'Member' | 'plan';
  /**
   * Counted back from the present, so a larger number is older. Within a story the numbers must
   * fall from letter to letter: the knee's are 220, 196, 70 and 20.
   */
  hoursAgo: number;
  /**
   * Markup by the plan's editors, if it starts with a tag. "[tax year]" stands for the last year whose forms were
   * available when it was written.
   */
  text: Words;
  file?: ToldFile;
}

/**
 * A conversation as it is told, before it has ids, times or a reader. The marks can only be true
 * or absent, so a story leaves out what doesn't apply.
 */
export interface Story {
  topic: TopicName;
  subject: Words;
  /** It is about the claim in which this service was denied. */
  claimOf?: ServiceName;
  /** Oldest first. */
  letters: readonly ToldLetter[];
  isUnread?: true;
  isArchived?: true;
  isClosed?: true;
  /** Sent to everybody. Nobody can reply. */
  isNotice?: true;
}

/**
 * Shortens the letters below: the texts are passed in the order English, Spanish. Without a file,
 * the property is there but undefined.
 */
const said = (
  by: ToldLetter['by'],
  hoursAgo: number,
  en: string,
  es: string,
  file?: ToldFile,
): ToldLetter => ({
  by,
  hoursAgo,
  text: { en, es },
  file,
});

/** `bill` says what to do if the imaging center sends a bill. */
const knee = (bill: Words): Story => ({
  topic: 'claim',
  subject: { en: 'Why was my MRI not paid?', es: 'No pagaron mi resonancia' },
  claimOf: 'mri',
  isUnread: true,
  letters: [
    said(
      'Member',
      220,
      'My claim for the MRI of my knee was denied. My doctor said that I needed it. What can I do?',
      'Denegaron la reclamación por la resonancia de mi rodilla. Mi médica dijo que la necesitaba. ¿Qué puedo hacer?',
    ),
    said(
      'plan',
      196,
      '<p>I’m sorry about the worry. The imaging center did not ask us for approval before the MRI.</p><p>Please ask your doctor’s office to fill in <a href="https://example.com/forms/why-needed">this form</a>, and send it to us here. We look at:</p><table><tr><th>What</th><th>Who writes it</th></tr><tr><td>Why you needed the MRI</td><td>Your doctor</td></tr><tr><td>What it showed</td><td>The imaging center</td></tr></table>',
      '<p>Lamento que esto le preocupe. El centro de im&aacute;genes no nos pidi&oacute; autorizaci&oacute;n antes de la resonancia.</p><p>Pida en el consultorio que llenen <a href="https://example.com/es/forms/why-needed">este formulario</a> y env&iacute;enoslo por aqu&iacute;. Revisamos:</p><table><tr><th>Qu&eacute;</th><th>Qui&eacute;n lo escribe</th></tr><tr><td>Por qu&eacute; necesitaba la resonancia</td><td>Su m&eacute;dica</td></tr><tr><td>Qu&eacute; mostr&oacute;</td><td>El centro de im&aacute;genes</td></tr></table>',
    ),
    said('Member', 70, 'Here is the letter.', 'Aquí está la carta.', {
      name: { en: 'Letter from my doctor', es: 'Carta de mi médica' },
      lines: {
        en: ['Harbor Family Practice', '', 'The MRI of the right knee was needed to plan the treatment.'],
        es: [
          'Harbor Family Practice',
          '',
          'La resonancia de la rodilla derecha era necesaria para decidir el tratamiento.',
        ],
      },
    }),
    said(
      'plan',
      20,
      `Thank you. Our medical team will read the letter, and I’ll write to you here. This isn’t an appeal yet: you can still send one from the claim. ${bill.en}\nThe page I attach says what they look at.`,
      `Gracias. Nuestros médicos van a leer la carta y le escribiré por aquí. Esto todavía no es una apelación: puede enviarla desde la reclamación. ${bill.es}\nEn la página adjunta se explica qué revisan.`,
      {
        name: { en: 'How we look at a claim again', es: 'Cómo revisamos una reclamación' },
        lines: {
          en: ['1. What your doctor writes', '2. What your plan covers', '3. What other treatment there is'],
          es: ['1. Lo que escribe su médica', '2. Lo que cubre su plan', '3. Qué otros tratamientos hay'],
        },
      },
    ),
  ],
});

/**
 * This sentence is put into the plan's last letter, which starts with a word and not with a tag.
 * It therefore has to be plain text, because markup in it would be escaped and shown to the
 * member.
 */
const kneeToPay = knee({
  en: 'The imaging center may send you its bill meanwhile: ask it to wait until we have decided.',
  es: 'El centro de imágenes puede enviarle la factura mientras tanto: pídale que espere nuestra decisión.',
});
/**
 * Only the sentence about the bill differs from kneeToPay. Changes to the rest of the conversation
 * belong in knee, where they reach both.
 */
const kneeWithMedicare = knee({
  en: 'You owe nothing for the MRI, whatever we decide. If the imaging center sends you a bill, tell us.',
  es: 'Usted no debe nada por la resonancia, sea cual sea nuestra decisión. Si el centro de imágenes le envía una factura, avísenos.',
});

/**
 * Both tax stories open with this question, 75 hours ago, so an answer to it needs a smaller
 * number, such as the 47 in each of them. The tax year stays a placeholder here, in the texts and
 * in the file's name.
 */
const askedForTaxForm = said(
  'Member',
  75,
  'I’ve lost my Form 1095-B for [tax year]. Could you send it again?',
  'Perdí mi formulario 1095-B de [tax year]. ¿Me lo pueden enviar otra vez?',
);
/**
 * For plans that send this form themselves; the answer has the form attached.
 */
const taxForm: Story = {
  topic: 'tax',
  subject: { en: 'My tax form', es: 'Mi formulario de impuestos' },
  isUnread: true,
  letters: [
    askedForTaxForm,
    said(
      'plan',
      47,
      'Here it is. Keep it with your tax records.',
      'Aquí lo tiene. Guárdelo con sus documentos de impuestos.',
      {
        name: { en: 'Form 1095-B, [tax year]', es: 'Formulario 1095-B, [tax year]' },
        lines: { en: ['Health coverage: all 12 months'], es: ['Cobertura de salud: los 12 meses'] },
      },
    ),
  ],
};

/**
 * The spread comes first, so that these letters replace the ones of taxForm while topic, subject
 * and isUnread stay the same. This answer has no file, as the plan doesn't issue the form.
 */
const taxFormOfMedicare: Story = {
  ...taxForm,
  letters: [
    askedForTaxForm,
    said(
      'plan',
      47,
      'That form comes from Medicare itself. Call 1-800-MEDICARE, and they’ll send you another one.',
      'Ese formulario lo envía Medicare. Llame al 1-800-MEDICARE y le mandarán otro.',
    ),
  ],
};

/**
 * The subject and the times are the same for each way of paying: asked 740 hours ago, about a
 * month, and answered five hours later.
 */
const premium = (asked: Words, answered: Words): Story => ({
  topic: 'billing',
  subject: { en: 'When is my premium collected?', es: '¿Cuándo se cobra mi prima?' },
  isClosed: true,
  letters: [said('Member', 740, asked.en, asked.es), said('plan', 735, answered.en, answered.es)],
});

const byAutopay = premium(
  {
    en: 'I have turned on autopay. Do I have to do anything else?',
    es: 'Activé el pago automático. ¿Tengo que hacer algo más?',
  },
  {
    en: 'No, you’re all set. We collect your premium when it is due.',
    es: 'No, todo está listo. Cobramos su prima cuando vence.',
  },
);
const fromPension = premium(
  {
    en: 'Do I have to pay the premium myself?',
    es: '¿Tengo que pagar la prima por mi cuenta?',
  },
  {
    en: 'No. It is taken from your pension every month.',
    es: 'No. Se descuenta cada mes de su pensión.',
  },
);
const byTheMember = premium(
  {
    en: 'Do you collect my premium automatically?',
    es: '¿Cobran ustedes mi prima automáticamente?',
  },
  {
    en: 'Not yet: please pay each bill by its due date. If you’d like us to collect it, turn on autopay under Payments.',
    es: 'Todavía no: pague cada factura antes de que venza. Si prefiere que la cobremos, active el pago automático en Pagos.',
  },
);

/** The letter that fits how the plan's premium is paid. */
function premiumOf(contract: string): Story {
  // A contract without an entry in PREMIUMS gets an empty object, so both values are undefined and
  // byTheMember is the answer.
  const { isAutomatic, paymentType } = PREMIUMS[contract] ?? {};
  // Checked before isAutomatic, so a premium with a payment type gets the pension's answer even if
  // it is also marked as automatic.
  if (paymentType) return fromPension;
  return isAutomatic ? byAutopay : byTheMember;
}

/**
 * The oldest story, at 2300 hours or almost 96 days, and the only one that starts in the archive.
 */
const moved: Story = {
  topic: 'address',
  subject: { en: 'We have moved', es: 'Nos mudamos' },
  isArchived: true,
  letters: [
    said(
      'Member',
      2300,
      'We have moved. Do we need new ID cards?',
      'Nos mudamos. ¿Necesitamos tarjetas nuevas?',
    ),
    said(
      'plan',
      2280,
      'No, your cards still work. We have your new address.',
      'No, sus tarjetas siguen siendo válidas. Anotamos su nueva dirección.',
    ),
  ],
};

const card: Story = {
  topic: 'card',
  subject: { en: 'My card has a stain', es: 'Mi tarjeta tiene una mancha' },
  letters: [
    said(
      'Member',
      510,
      'Nobody can read the number on my card.',
      'Nadie puede leer el número de mi tarjeta.',
    ),
    said(
      'plan',
      490,
      'A new one is on its way. Until it comes, show the card in this app.',
      'Le enviamos una nueva. Mientras llega, muestre la tarjeta de esta aplicación.',
    ),
  ],
};

/**
 * The dates are worked out once, when the module loads, so a sandbox that keeps running past the
 * holiday still names the old one.
 */
export const holidayHours: Words = {
  en: `On ${nextHoliday('en')} Member Services is closed. The nurse line is open as always.`,
  es: `Atención a miembros cierra el ${nextHoliday('es')}. La línea de enfermería atiende como siempre.`,
};

/**
 * The letter is written out without said because its text already exists in both languages. A
 * notice has just this one letter by the plan, and no question before it.
 */
export const holidays: Story = {
  topic: 'general',
  subject: { en: 'Our phone lines on holidays', es: 'Atención telefónica en días festivos' },
  isUnread: true,
  isNotice: true,
  letters: [{ by: 'plan', hoursAgo: 72, text: holidayHours }],
};

/**
 * For contracts without a list of their own, such as C1003. Neither story depends on the kind of
 * plan or how it is paid.
 */
const everybodys = [card, moved];

/** By contract number. */
const stories: Readonly<Record<string, readonly Story[]>> = {
  C1001: [kneeToPay, taxForm, premiumOf('C1001'), card, moved],
  C1002: [holidays, kneeWithMedicare, card, moved],
  C1004: [kneeToPay, premiumOf('C1004'), card, moved],
};

/**
 * Returns the shared stories themselves, not copies, so callers must not change them.
 */
export const storiesOf = (contract: string) => stories[contract] ?? everybodys;

/** Members with a full letter box, to show that a long list is as fast as a short one. */
const FULL: Readonly<Record<string, number>> = { C1003: 1000 };

/**
 * The answer about the premium depends on the contract, so the four stories are put together for
 * each one.
 */
const routine = (contract: string) => [card, premiumOf(contract), taxFormOfMedicare, moved];
const A_DAY = 24;

/** The same questions again and again, one per day. */
export const routineOf = (contract: string): Story[] =>
  Array.from({ length: FULL[contract] ?? 0 }, (_, index) => {
    // Only these three fields are taken over. The marks are left behind, so a repeated story is
    // neither unread, closed nor archived, whatever its original says. The index runs up to 999
    // for C1003, far beyond the four stories, and pick has to cope with that.
    const { topic, subject, letters } = pick(routine(contract), index);
    // The index starts at 0 and the numbers in the subjects at 1, so the series for C1003 ends
    // with "(1000)".
    const numbered = { en: `${subject.en} (${index + 1})`, es: `${subject.es} (${index + 1})` };
    // The first conversation is the newest, at 48 hours; the last of 1000 has index 999 and is
    // 1001 days or 24024 hours old.
    const hoursAgo = (index + 2) * A_DAY;
    // The story's own hours are replaced, in copies. Each letter is an hour younger than the one
    // before, such as 48 and 47, which keeps the oldest first.
    return {
      topic,
      subject: numbered,
      letters: letters.map((letter, place) => ({ ...letter, hoursAgo: hoursAgo - place })),
    };
  });
