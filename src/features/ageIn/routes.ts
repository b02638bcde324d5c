import { coming } from '@/module/coming';

interface AgeInParams {
  screen?: string;
  /** The section that "medicareEducationPage" opens. */
  routeParams?: { value?: string; label?: string; eventName?: string };
  /** What led here: the prompt for new members, or nothing. */
  type?: string;
}

export const routes = { ageInHub: coming<AgeInParams>() };
