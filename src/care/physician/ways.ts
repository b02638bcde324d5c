import type { PhysicianTexts } from '@/texts/physicians';

/** How a physician is chosen on a page. */
export interface WayToChoose {
  /** Plans that take a new physician at once ask for a day, too. */
  alwaysAsksDay: boolean;
  /** The texts for members who would lose their care centers. Without them nobody is warned. */
  warning?: Readonly<Record<'message' | 'goOn' | 'stop', keyof PhysicianTexts>>;
  /** The page itself tells how it ended, and keeps the day for another try. Else the care team tells. */
  tellsEnd: boolean;
}

export const usualWay: WayToChoose = {
  alwaysAsksDay: false,
  warning: { message: 'getZerozuzWarning', goOn: 'continue', stop: 'cancelButton' },
  tellsEnd: false,
};

const onOlderPage: WayToChoose = { alwaysAsksDay: true, tellsEnd: true };

/** On the page of a provider, by generation. */
export const waysOnPage: Readonly<Record<string, WayToChoose>> = {
  frog: {
    ...onOlderPage,
    warning: { message: 'pcpModalContent', goOn: 'continueAnyway', stop: 'cancelButton' },
  },
  navreimagined: onOlderPage,
};
