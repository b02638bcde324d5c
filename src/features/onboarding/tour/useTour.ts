import { createContext, useContext } from 'react';
import type { TourSection } from '@/texts/onboarding/tour';

interface Tour {
  /** Shows the first page of a section. */
  openSection: (section: TourSection) => void;
  /** The sections that this member's tour has. */
  sections: readonly TourSection[];
}

export const TourContext = createContext<Tour>({ openSection: () => {}, sections: [] });

/** The tour around a page. */
export const useTour = () => useContext(TourContext);
