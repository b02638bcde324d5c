import { createContext, useContext } from 'react';
import type { OnboardingInit, OnboardingStep } from '@/services/member/onboarding';

/** The tasks with their pages, by the keys that the back end has for them. */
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

/** What holds for all screens while the onboarding is open, whatever they change meanwhile. */
export interface Hub {
  mappedUBYPModules: VisibilityMap;
  enableCareManagement: boolean;
  /** The pages of the health survey that the member has answered meanwhile: nobody is asked twice. */
  answered: readonly string[];
  noteAnswered: (page: string) => void;
}

export const HubContext = createContext<Hub>({
  mappedUBYPModules: new Map(),
  enableCareManagement: false,
  answered: [],
  noteAnswered: () => {},
});

/** `isShown('contact_information')`: whether the plan wants this page of the task to be seen. */
export function useVisiblePages(task: 'account_set_up' | 'health_survey' | 'explore_my_plan') {
  const pages = useContext(HubContext).mappedUBYPModules.get(task);
  return (page: string) => pages?.get(page) === true;
}
