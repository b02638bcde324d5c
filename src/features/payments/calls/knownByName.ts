// Names that the plan's other software uses, though no page of this app does. Add nothing new here.

export const knownState = { navScheduleVal: null as string | null };

export const knownSetters = { clearTempScheduleFlag: () => ({ navScheduleVal: null }) };
