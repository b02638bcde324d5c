import type { PhysicianTexts } from '@/texts/physicians';

/** How a page lets members choose a physician. */
export interface WayToChoose {
  /** Asks for a day even with plans that change the physician immediately. */
  alwaysAsksDay: boolean;
  /** The texts that warn members who would lose their care centers. Without them, there is no warning. */
  warning?: Readonly<Record<'message' | 'goOn' | 'stop', keyof PhysicianTexts>>;
  /** The page shows the outcome itself, and keeps the day for another attempt. Otherwise the care team shows it. */
  tellsEnd: boolean;
}

export const usualWay: WayToChoose = {
  alwaysAsksDay: false,
  warning: { message: 'getZerozuzWarning', goOn: 'continue', stop: 'cancelButton' },
  tellsEnd: false,
};

const onOlderPage: WayToChoose = { alwaysAsksDay: true, tellsEnd: true };

/** For a provider's page, by generation of the app. */
export const waysOnPage: Readonly<Record<string, WayToChoose>> = {
  frog: {
    ...onOlderPage,
    warning: { message: 'pcpModalContent', goOn: 'continueAnyway', stop: 'cancelButton' },
  },
  navreimagined: onOlderPage,
};
