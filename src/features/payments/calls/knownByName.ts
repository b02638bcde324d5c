// Names for code that a plan adds to the app: no page here uses them. Add nothing new here.

export const knownState = { navScheduleVal: null as string | null };

export const knownSetters = { clearTempScheduleFlag: () => ({ navScheduleVal: null }) };
