/*
 * Holds two forms for filling in by hand, each with its lines in both languages. paperFormAt picks
 * one by the last part of a path, which must contain the form's name and end in ".pdf":
 * "/x/claim-form-es.pdf" gives the claim form. Other paths give undefined, so the caller has to
 * handle that.
 */
import { company } from '../members/brandOf';
import { addresses } from '../texts/addresses';
import { type Words, words } from '../words';

/**
 * The label is translated, while the blank has the same length in both languages.
 */
const line = (en: string, es: string) =>
  words(`${en}: ______________________________`, `${es}: ______________________________`);

/**
 * Shared by both forms, so a change here alters the two of them.
 */
const WHO = [
  line('Member ID', 'Número de miembro'),
  line('Name of the member', 'Nombre del miembro'),
  line('Who got the care', 'Quién recibió la atención'),
  line('Phone or email', 'Teléfono o correo electrónico'),
];
const signed = line('Date and signature', 'Fecha y firma');

/**
 * The address's own field is renamed to place, because line is already the function above.
 */
const sendTo = ({ line: place }: { line: string }) =>
  words(`Mail everything to ${company}, ${place}.`, `Envíe todo por correo postal a ${company}, ${place}.`);

interface PaperForm {
  title: Words;
  lines: readonly Words[];
}

const claim: PaperForm = {
  title: words('Claim form', 'Formulario de reclamación'),
  lines: [
    ...WHO,
    line('Doctor, hospital or pharmacy', 'Médico, hospital o farmacia'),
    line('Day of the care', 'Día de la atención'),
    line('What you paid', 'Lo que pagó'),
    signed,
    words(
      'Add the bill and the receipt, and keep copies.',
      'Agregue la factura y el recibo, y guarde copias.',
    ),
    sendTo(addresses.claims),
  ],
};

const appeal: PaperForm = {
  title: words('Appeal form', 'Formulario de apelación'),
  lines: [
    ...WHO,
    line('Claim number', 'Número de reclamación'),
    line('Why we should look at it again', 'Por qué debemos revisarla otra vez'),
    signed,
    words(
      'Add whatever supports you: letters, bills, notes from your doctor. Keep copies.',
      'Agregue lo que le apoye: cartas, facturas, notas de su médico. Guarde copias.',
    ),
    sendTo(addresses.documents),
  ],
};

/** The form at this address, to fill in by hand. */
export const paperFormAt = (path: string) =>
  /claim-form[^/]*\.pdf$/.test(path) ? claim : /appeal-form[^/]*\.pdf$/.test(path) ? appeal : undefined;
