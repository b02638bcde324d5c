import { type OnboardingInit, onboardingOperations } from '../../src/services/member/onboarding';
import { type Asking, answer } from '../answering';
import { openPlan, ownerOf } from '../members/openPlan';
import { modulesOf, recordStep } from '../onboarding/progress';
import { benefits } from '../onboarding/tour/benefits';
import { care } from '../onboarding/tour/care';
import { medicines } from '../onboarding/tour/medicines';

const tour = { ...benefits, ...care, ...medicines };

/** There are no videos for this member yet, so the tour starts with a list of its topics. */
const WITHOUT_FILMS = 'jo';

/** Only members with a new plan have first steps. */
export const onboardingOf = (call: Asking): OnboardingInit => ({
  data: {
    UbypVisibilityAndDisplayResponse: { modules: modulesOf(call), vaska365Link: true },
    benefitsUsageType: 'STANDARD',
    hideSundaySkyVideo: ownerOf(call).userId === WITHOUT_FILMS,
  },
});

answer(onboardingOperations, {
  postRecordEvent: call => {
    recordStep(call, call.request);
    return {};
  },
  getUbypPZNContent: call => {
    const plan = openPlan(call);
    const { pageId, locale } = call.request;
    const write = tour[pageId];
    const say = (en: string, es: string) => (locale === 'es' ? es : en);
    return { data: (plan && write?.({ plan, language: locale, say })) ?? [] };
  },
});
