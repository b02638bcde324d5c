import type { IdCardRecord } from '../../../src/services/member/idCard';
import type { Language } from '../../../src/services/member/session';
import { texts } from '../../texts/texts';
import { literal, writePdf } from '../../writePdf';
import { writtenDay } from '../days';
import type { Plan } from '../plans';
import { backOfCard } from './backOfCard';
import { costsOn } from './costsOn';

/** The size of a bank card, so that printed cards fit into a wallet. */
const CARD = { width: 243, height: 153 };
const MARGIN = 12;

const words = {
  en: {
    title: 'Your ID cards',
    cut: 'Print this page, cut along the lines and fold each card in the middle.',
  },
  es: {
    title: 'Sus tarjetas de miembro',
    cut: 'Imprima esta página, recorte por las líneas y doble cada tarjeta por la mitad.',
  },
} satisfies Record<Language, object>;

const INK = '0.13 0.13 0.13';
const QUIET = '0.36 0.36 0.35';
const BLUE = '0 0.31 0.54';
const GREEN = '0.04 0.37 0.35';

type Font = 'F1' | 'F2' | 'F3';

const write = (value: string, x: number, y: number, font: Font, size: number, color = INK) =>
  `/P BMC BT ${color} rg /${font} ${size} Tf ${x} ${y} Td ${literal(value)} Tj ET EMC`;

const WIDTH = CARD.width - 2 * MARGIN;

/** The largest font size, up to the wanted one, at which the text fits. */
const fitting = (value: string, wanted: number, room = WIDTH) =>
  Math.min(wanted, room / (Math.max(value.length, 1) * 0.56));

type Fact = readonly [label: string, value?: string];

const field = ([label, value]: Fact, x: number, y: number, size = 8, room = WIDTH) =>
  value
    ? [
        write(label, x, y + size + 2, 'F2', fitting(label, 6, room), QUIET),
        write(value, x, y, 'F3', fitting(value, size, room)),
      ]
    : [];

/** Puts facts side by side. Missing ones don't leave a gap. */
function row(facts: readonly Fact[], y: number, columns: number) {
  const room = WIDTH / columns;
  return facts
    .filter(([, value]) => value)
    .flatMap((fact, place) => field(fact, MARGIN + place * room, y, 8, room - 6));
}

const frame = `0.88 0.86 0.84 RG 0.5 w 0 0 ${CARD.width} ${CARD.height} re S`;

/** The details that people need at a counter. */
function front(card: IdCardRecord, plan: Plan | undefined, language: Language): string {
  const labels = texts[language].idCard;
  const costs = costsOn(plan);
  const { planEffectiveDate = '' } = plan?.contract ?? {};
  const { tl, vk } = card;
  const isPellar = card.brandName === 'Pellar';
  return [
    `${isPellar ? GREEN : BLUE} rg 0 123 ${CARD.width} 30 re f`,
    write(card.brandName ?? '', MARGIN, 134, 'F1', 12, '1 1 1'),
    write(card.planName ?? '', 135, 135, 'F3', fitting(card.planName ?? '', 7, 100), '1 1 1'),
    ...field([labels.memberName, `${card.memberFirstName} ${card.memberLastName}`], MARGIN, 99, 11),
    ...field([labels.memberNumber, card.memberNumber], MARGIN, 72, 13),
    ...row(
      [
        [labels.groupNumber, card.groupNumber],
        [labels.effectiveDate, writtenDay(planEffectiveDate.slice(0, 10))],
        [labels.benefitPlan, tl && vk && `TL${tl} VK${vk}`],
      ],
      52,
      3,
    ),
    ...row(
      [
        [labels.rxBin, card.rxbin],
        [labels.rxPcn, card.rxpcn],
      ],
      30,
      3,
    ),
    ...row(
      [
        [labels.pCPCostShare, costs.pcpBenefit],
        [labels.virtualCostShare, costs.virtualVisitBenefit],
        [labels.specialistBenefit, costs.specialistBenefit],
        [labels.uCCCostShare, costs.uccBenefit],
      ],
      8,
      4,
    ),
    frame,
  ].join('\n');
}

/** The member's own doctor, the plan's limits, and phone numbers. */
function back(card: IdCardRecord, plan: Plan | undefined, language: Language) {
  const labels = texts[language].idCard;
  const costs = costsOn(plan);
  const facts: readonly Fact[] = [
    [labels.familyPractice, card.primaryCareProvider],
    [labels.deductible, costs.healthDedInn],
    [labels.outOfPocket, costs.healthOopInn],
    [labels.deductibleOutside, costs.healthDedOon],
    [labels.outOfPocketOutside, costs.healthOopOon],
  ];
  const lines = [
    ...facts.flatMap(([label, value]) => (value ? `${label}: ${value}` : [])),
    ...backOfCard[language],
  ];
  return [
    ...lines.map((line, index) => write(line, MARGIN, 137 - index * 14, 'F2', fitting(line, 7))),
    frame,
  ].join('\n');
}

/** A PDF with a page for each side, in the size of the card. */
export const cardPdf = (card: IdCardRecord, plan: Plan, language: Language) =>
  writePdf(
    [front, back].map(side => ({ ...CARD, content: side(card, plan, language) })),
    { title: words[language].title, language },
  );

const ON_A_PAGE = 4;

/** A PDF with everybody's cards, to print and cut out. */
export function cardsPdf(cards: readonly IdCardRecord[], plan: Plan | undefined, language: Language) {
  const { title, cut } = words[language];
  const left = (612 - 2 * CARD.width) / 2;
  const at = (x: number, y: number, content: string) => `q 1 0 0 1 ${x} ${y} cm\n${content}\nQ`;
  const pages = Array.from({ length: Math.ceil(cards.length / ON_A_PAGE) }, (_, page) =>
    [
      write(title, left, 735, 'F1', 20),
      write(cut, left, 715, 'F2', 10, QUIET),
      ...cards.slice(page * ON_A_PAGE, (page + 1) * ON_A_PAGE).flatMap((card, index) => {
        const y = 540 - index * (CARD.height + 20);
        return [
          at(left, y, front(card, plan, language)),
          at(left + CARD.width, y, back(card, plan, language)),
        ];
      }),
    ].join('\n'),
  );
  return writePdf(
    pages.map(content => ({ width: 612, height: 792, content })),
    { title, language },
  );
}
