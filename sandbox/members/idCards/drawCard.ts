import type { IdCardRecord } from '../../../src/services/member/idCard';
import type { Language } from '../../../src/services/member/session';
import { literal, writePdf } from '../../pdf';
import { backOfCard } from './backOfCard';

/** A bank card's size, so that a printed one fits the purse. */
const CARD = { width: 243, height: 153 };
const MARGIN = 12;

const words = {
  en: {
    title: 'Your ID cards',
    cut: 'Print this page, cut along the lines and fold each card in the middle.',
    member: 'Member',
    memberId: 'Member ID',
    group: 'Group',
    back: backOfCard.en,
  },
  es: {
    title: 'Sus tarjetas de miembro',
    cut: 'Imprima esta página, recorte por las líneas y doble cada tarjeta por la mitad.',
    member: 'Miembro',
    memberId: 'Número de miembro',
    group: 'Grupo',
    back: backOfCard.es,
  },
} satisfies Record<Language, object>;

const INK = '0.13 0.13 0.13';
const QUIET = '0.36 0.36 0.35';
const BLUE = '0 0.31 0.54';
const GREEN = '0.04 0.37 0.35';

type Font = 'F1' | 'F2' | 'F3';

const write = (value: string, x: number, y: number, font: Font, size: number, color = INK) =>
  `BT ${color} rg /${font} ${size} Tf ${x} ${y} Td ${literal(value)} Tj ET`;

/** The largest size up to the wanted one at which the text stays on the card. */
const fitting = (value: string, wanted: number) =>
  Math.min(wanted, (CARD.width - 2 * MARGIN) / (value.length * 0.56));

const field = (label: string, value = '', x = MARGIN, y = 0, size = 8) => [
  write(label, x, y + size + 2, 'F2', 6, QUIET),
  write(value, x, y, 'F3', fitting(value, size)),
];

const frame = `0.88 0.86 0.84 RG 0.5 w 0 0 ${CARD.width} ${CARD.height} re S`;

function front(card: IdCardRecord, language: Language): string {
  const text = words[language];
  const name = `${card.memberFirstName} ${card.memberLastName}`;
  const isPellar = card.brandName === 'Pellar';
  return [
    `${isPellar ? GREEN : BLUE} rg 0 123 ${CARD.width} 30 re f`,
    write(card.brandName ?? '', MARGIN, 134, 'F1', 12, '1 1 1'),
    write(card.planName ?? '', 135, 135, 'F3', 7, '1 1 1'),
    ...field(text.member, name, MARGIN, 92, 12),
    ...field(text.memberId, card.memberNumber, MARGIN, 54, 16),
    ...field(text.group, card.groupNumber, MARGIN, 18),
    ...field('RxBIN', card.rxbin, 90, 18),
    ...field('RxPCN', card.rxpcn, 165, 18),
    frame,
  ].join('\n');
}

const back = (language: Language) =>
  [...words[language].back.map((line, index) => write(line, MARGIN, 125 - index * 22, 'F2', 7)), frame].join(
    '\n',
  );

/** Each side as a page of the card's own size. */
export const cardPdf = (card: IdCardRecord, language: Language) =>
  writePdf([front(card, language), back(language)].map(content => ({ ...CARD, content })));

/** Everybody's card on one page, to print and cut out. */
export function cardsPdf(cards: readonly IdCardRecord[], language: Language) {
  const { title, cut } = words[language];
  const left = (612 - 2 * CARD.width) / 2;
  const at = (x: number, y: number, content: string) => `q 1 0 0 1 ${x} ${y} cm\n${content}\nQ`;
  const content = [
    write(title, left, 735, 'F1', 20),
    write(cut, left, 715, 'F2', 10, QUIET),
    ...cards.flatMap((card, index) => {
      const y = 540 - index * (CARD.height + 20);
      return [at(left, y, front(card, language)), at(left + CARD.width, y, back(language))];
    }),
  ].join('\n');
  return writePdf([{ width: 612, height: 792, content }]);
}
