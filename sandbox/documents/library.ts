/*
 * Puts together the documents of a member: an explanation for each decided claim, the general
 * papers of the plan, and a care plan where one applies. documentsFor works them all out again on
 * each call, so an id is made only from things that stay the same, such as the claim's id or the
 * paper's place, and the language. entryOf then turns a document into the shape of the app's list.
 */
import type { ClaimDetails } from '../../src/services/member/claims';
import type { DocumentEntry } from '../../src/services/member/documents';
import { planKind } from '../../src/services/member/planKind';
import type { Language } from '../../src/services/member/session';
import type { PlanKind } from '../../src/texts/law';
import type { Asking } from '../answering';
import { planFor } from '../care/asking';
import { decidedClaimsFor } from '../members/claims/claimsFor';
import { dateInWords, inWords } from '../members/days';
import { languageOf, seesIntimate } from '../members/openPlan';
import { planYearOf } from '../members/planYear';
import { peopleOn } from '../members/relationshipList';
import { type Words, words } from '../words';
import { coveredMedicines, drugListTitle } from './coveredMedicines';
import { chaptersOfContract } from './evidenceOfCoverage';
import { figuresOf } from './figures';

interface PlanDocument {
  id: string;
  /**
   * A key of kinds, so that the name can be looked up in either language later.
   */
  kind: keyof typeof kinds;
  title: string;
  /** "YYYY-MM-DD" */
  date: string;
  lines: readonly string[];
  /** Further pages, with links to the plan's website at this address. */
  chapters?: (site: string) => string[][];
  /** The person whom it is about, if there are several on the plan. */
  person?: string;
}

const kinds = {
  explanation: words('Explanation of benefits', 'Explicación de beneficios'),
  plan: words('Plan documents', 'Documentos del plan'),
  directory: words('Directories', 'Directorios'),
};

/**
 * The pattern for a general paper, in both languages. documentsFor picks one language and adds the
 * plan's name, number and first day.
 */
interface PlanPaper {
  kind: keyof typeof kinds;
  title: Words;
  text: Words;
  more?: (language: Language) => readonly string[];
  /**
   * documentsFor fills in the language and leaves a function of the site, so the chapters aren't
   * written until somebody asks for them with an address.
   */
  chapters?: typeof chaptersOfContract;
  /** The kinds of plans that don't have this document. */
  not?: readonly PlanKind[];
}

/**
 * The place in this list becomes part of the id, so a new paper belongs at the end. Put in front,
 * it would give the later ones other ids.
 */
const PLAN_PAPERS: readonly PlanPaper[] = [
  {
    kind: 'plan',
    title: words('Summary of benefits and coverage', 'Resumen de beneficios y cobertura'),
    text: words('What is covered, and what you pay for it.', 'Qué está cubierto y cuánto paga usted.'),
  },
  {
    kind: 'plan',
    title: words('Evidence of coverage', 'Evidencia de cobertura'),
    text: words('The whole contract of your plan.', 'El contrato completo de su plan.'),
    chapters: chaptersOfContract,
  },
  {
    kind: 'plan',
    title: drugListTitle,
    text: words('Which medicines your plan pays for.', 'Qué medicinas paga su plan.'),
    more: coveredMedicines,
    not: ['dental', 'supplement'],
  },
  {
    kind: 'directory',
    title: words('Care Partners Directory', 'Directorio de los socios de atención'),
    text: words('Doctors and places in your network.', 'Médicos y lugares de su red.'),
    not: ['supplement'],
  },
];

/** What the member has agreed on with the care team. Only plans for special needs have this document. */
const carePlan = (language: Language, date: string): PlanDocument => ({
  id: `care-plan-${language}`,
  kind: 'plan',
  title: words('Your care plan', 'Su plan de atención')[language],
  date,
  lines: [
    words('A nurse calls you every month.', 'Una enfermera le llama cada mes.')[language],
    words('You check your blood pressure on Mondays.', 'Usted se toma la presión los lunes.')[language],
  ],
});

/** Why the plan didn't pay for everything, and how long the member can object. */
function refusalIn(
  { statusReason, appealDeadline }: Partial<ClaimDetails['claimDetails']>,
  language: Language,
) {
  // Both the reason and the deadline are needed. Otherwise the explanation gets no lines about a
  // refusal.
  if (!statusReason || !appealDeadline) return [];
  // The year is set apart because the two languages place it differently: "2026-11-30" is split
  // into "2026" and "11-30", and only the latter goes through inWords.
  const [year, until] = [appealDeadline.slice(0, 4), inWords(appealDeadline.slice(5), language)];
  return [
    `${words('Why it was not all paid', 'Por qué no se pagó todo')[language]}: ${statusReason}`,
    words(
      `Do you disagree? You have until ${until}, ${year} to appeal, in the app or by mail.`,
      `¿No está de acuerdo? Puede apelar a más tardar el ${until} de ${year}, en la aplicación o por carta.`,
    )[language],
  ];
}

/** All documents that the plan has for this member, newest first. Their figures come from the claims. */
export function documentsFor(asking: Asking, language: Language = languageOf(asking)): PlanDocument[] {
  const { contract, flags } = planFor(asking);
  const { from } = planYearOf(contract.contractNumber ?? '');
  // The place is counted before papers are left out, so an id doesn't depend on the kind of plan.
  // A dental plan has no drug list at place 2, but its directory is still number 3.
  const papers = PLAN_PAPERS.flatMap(({ kind, title, text, more, chapters, not }, place) =>
    not?.includes(planKind(flags))
      ? []
      : {
          id: `plan-${place}-${language}`,
          kind,
          title: title[language],
          date: from,
          lines: [
            `${contract.planName} (${contract.contractNumber})`,
            text[language],
            ...(more?.(language) ?? []),
          ],
          chapters: chapters && ((site: string) => chapters(language, site)),
        },
  );
  // The person is named in the list only if the plan has more than one, as the name tells nothing
  // otherwise.
  const isFamily = peopleOn(contract.contractNumber ?? '').length > 1;
  const explanations = decidedClaimsFor(asking, language).map(({ record, details }) => ({
    id: `claim-${record.id}-${language}`,
    kind: 'explanation' as const,
    title: [details.services[0]?.procedureCdDesc, record.facility].filter(Boolean).join(', '),
    date: record.service ?? '',
    person: isFamily ? record.memberFname : undefined,
    lines: [
      `${words('Claim', 'Reclamación')[language]} ${record.id}`,
      `${words('Member', 'Miembro')[language]}: ${record.memberFname} ${record.memberLname}`,
      `${words('Care', 'Atención')[language]}: ${details.services.map(({ procedureCdDesc }) => procedureCdDesc).join(', ')}`,
      ...figuresOf([details.claimPaid ?? {}], language),
      ...refusalIn(details.claimDetails, language),
      words('This is not a bill.', 'Esto no es una factura.')[language],
    ],
  }));
  // Two conditions must hold: the plan is of this kind, and whoever asks may see intimate matters.
  // A helper without that right gets the other documents, but not this one.
  const agreed = flags.isDsnp && seesIntimate(asking) ? [carePlan(language, from)] : [];
  // Dates in the form "YYYY-MM-DD" sort correctly as text. On the same day explanations come
  // before papers, since the sort keeps the order of equals, and a claim without a date goes last.
  return [...explanations, ...papers, ...agreed].sort((one, other) => other.date.localeCompare(one.date));
}

export const kindNames = (language: Language) => Object.values(kinds).map(name => name[language]);
export const kindOf = ({ kind }: PlanDocument, language: Language) => kinds[kind][language];

/**
 * The parts of the service are the kind, the person and the date. Without a person the date moves
 * to second place, where papers.test.ts reads it for the plan's papers.
 */
export const entryOf = (document: PlanDocument, language: Language): DocumentEntry => ({
  docId: document.id,
  title: document.title,
  service: [kindOf(document, language), document.person, dateInWords(document.date, language)]
    .filter(Boolean)
    .join(' · '),
  language: language === 'es' ? 'Spanish' : 'English',
});
