import { createContext, useContext } from 'react';
import type { TourSection } from '@/texts/onboarding/tour';
import type { WelcomeVideo } from './welcome/useWelcomeVideo';

interface Tour {
  /** Opens the first page of a section. */
  openSection: (section: TourSection) => void;
  /** The sections in this member's tour. */
  sections: readonly TourSection[];
  /** Opens a link from the editors. If it leaves the app, the member must first accept that other terms apply. */
  openLink: (link?: string) => void;
  video?: WelcomeVideo;
}

export const TourContext = createContext<Tour>({ openSection: () => {}, sections: [], openLink: () => {} });

/** The tour that a page belongs to. */
export const useTour = () => useContext(TourContext);
