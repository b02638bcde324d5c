// What other software of the plan knows by name, while no page of this app uses it. Nothing new belongs here.

export const knownState = { navScheduleVal: null as string | null };

export const knownSetters = { clearTempScheduleFlag: () => ({ navScheduleVal: null }) };
