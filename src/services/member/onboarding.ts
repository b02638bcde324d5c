import type { OnboardingTask } from '@/texts/onboarding';
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { TimedRecord } from './ageIn';

const { post } = operationsOf('member');

/** What a new member can do to get started. */
export interface OnboardingModule {
  name: OnboardingTask;
  visible: boolean;
  status: 'complete' | 'incomplete';
  lastVisitedPage?: string;
  subModules?: { name: string; visible?: boolean }[];
}

/** What the onboarding must know before it opens. */
export type OnboardingInit = Envelope<{
  UbypVisibilityAndDisplayResponse?: { modules: OnboardingModule[] };
  benefitsUsageType?: string;
  hideSundaySkyVideo?: boolean;
}>;

interface OnboardingRecordEvent extends TimedRecord {
  additionalAttributes?: Readonly<Record<string, unknown>>;
}

export const onboardingOperations = {
  postRecordEvent: post<OnboardingRecordEvent, unknown>(
    '/ubyp/recordEvent?{tx}',
    eachGiven(
      null,
      'capability',
      'subCapability',
      'subSubCapability',
      'eventRecordTimestamp',
      'additionalAttributes',
    ),
  ),
} satisfies Record<string, Operation>;
