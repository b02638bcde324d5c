import { createContext, useContext } from 'react';
import type { TourSection } from '@/texts/onboarding/tour';
import type { WelcomeVideo } from './welcome/useWelcomeVideo';

interface Tour {
  /** Shows the first page of a section. */
  openSection: (section: TourSection) => void;
  /** The sections that this member's tour has. */
  sections: readonly TourSection[];
  /** Opens what the editors link to: out of the app once the member has accepted that other rules hold there. */
  openLink: (link?: string) => void;
  video?: WelcomeVideo;
}

export const TourContext = createContext<Tour>({ openSection: () => {}, sections: [], openLink: () => {} });

/** The tour around a page. */
export const useTour = () => useContext(TourContext);
