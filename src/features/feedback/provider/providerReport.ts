/*
 * Builds the payload of a provider report from the form's answers, the provider's record and the
 * member's situation. The problem decides the subject and whether the plan is asked to reply.
 * Unknown facts become empty strings.
 */
import type { ProviderFacts } from '@/care/selectors';
import type { FeedbackTexts } from '@/texts/feedback';
import type { ProviderReport } from '../state';
import type { useSituation } from '../useSituation';

/** What may be wrong. The plan replies to all of these except the last. */
export const PROBLEMS = ['wrongDetails', 'notThere', 'notInNetwork', 'noNewPatients', 'otherwise'] as const;
export type Problem = (typeof PROBLEMS)[number];

/**
 * These are keys of the feedback texts, and their labels are put into the subject.
 */
export const DETAILS = ['addressWrong', 'phoneWrong', 'specialtyWrong', 'nameWrong', 'hoursWrong'] as const;
export type Detail = (typeof DETAILS)[number];

interface Told {
  provider: ProviderFacts;
  telephoneNumber?: string;
  problem: Problem;
  details: readonly Detail[];
  message: string;
  texts: FeedbackTexts;
  situation: ReturnType<typeof useSituation>;
}

export function providerReport(told: Told): ProviderReport {
  const { provider, telephoneNumber, problem, details, message, texts, situation } = told;
  // All parts of the address come from one place: the record itself if it has a first line,
  // otherwise the first entry of its list. That way two addresses are never mixed.
  const office = provider.addressLine1 ? provider : (provider.address?.[0] ?? {});
  const { addressLine1, city, state, zipCode } = office;
  const wrong = details.map(detail => texts[detail]).join(', ');
  const subject = problem === 'wrongDetails' ? `${texts.providerDetails} ${wrong}` : texts[problem];
  // Without this number the suffix is dropped as well, because it means nothing alone.
  const number = provider.tarnellAssignedNumber;
  // The option is the problem's place in PROBLEMS, counted from one: 'notInNetwork' has index 2
  // and is sent as "option3". Reordering that list would change what is reported.
  return {
    engageEwoc: problem !== 'otherwise',
    ewocSubject: problem === 'otherwise' ? '' : subject,
    feedbackRequest: {
      message,
      reasonCode: '',
      subject: `${subject}; `,
      feedbackloopRequestDetails: {
        ...situation,
        NPI: provider.nationalProviderNumber ?? '',
        cvNumber: number ? `${number}${provider.tarnellAssignedSuffixNumber ?? ''}` : '',
        providerName: provider.displayName ?? '',
        address: addressLine1 ? [addressLine1, city, state, zipCode].map(part => part ?? '').join(', ') : '',
        phone: provider.telephoneNumber || telephoneNumber || '',
        speciality: provider.primarySpecialty ?? '',
        category: provider.providerType ?? '',
      },
      uploadFileMetadata: [],
      selectedOptions: [{ option: `option${PROBLEMS.indexOf(problem) + 1}` }],
      segmentRegion: provider.zipCode ?? provider.address?.[0]?.zipCode ?? '',
      segment: situation.segment,
    },
  };
}
