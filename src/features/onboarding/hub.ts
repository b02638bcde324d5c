import { createContext, useContext } from 'react';
import type { OnboardingInit, OnboardingStep } from '@/services/member/onboarding';

/** The tasks with their pages, by the back end's keys. */
type VisibilityMap = ReadonlyMap<string | undefined, ReadonlyMap<string | undefined, boolean>>;

const pagesOf = ({ subModules = [] }: OnboardingStep) =>
  new Map(subModules.map(({ key, visible }) => [key, visible === true]));

export const mapModules = (init: OnboardingInit | null | undefined): VisibilityMap =>
  new Map(
    (init?.data?.UbypVisibilityAndDisplayResponse?.modules ?? []).map(module => [
      module.key,
      pagesOf(module),
    ]),
  );

/** Data for all screens, which stays the same while the onboarding is open, whatever the member changes. */
export interface Hub {
  mappedUBYPModules: VisibilityMap;
  enableCareManagement: boolean;
  /** The pages of the health survey that the member has already answered, so that they aren't asked twice. */
  answered: readonly string[];
  noteAnswered: (page: string) => void;
}

export const HubContext = createContext<Hub>({
  mappedUBYPModules: new Map(),
  enableCareManagement: false,
  answered: [],
  noteAnswered: () => {},
});

/**
 * Returns a function such as `isShown('contact_information')`, which says whether the plan wants this page of the task
 * to be shown.
 */
export function useVisiblePages(task: 'account_set_up' | 'health_survey' | 'explore_my_plan') {
  const pages = useContext(HubContext).mappedUBYPModules.get(task);
  return (page: string) => pages?.get(page) === true;
}
