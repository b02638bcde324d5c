/** The back ends' codes for the kinds of care. */
export const PRIMARY_CARE = '01';
export const SPECIALISTS = '02';
export const FACILITIES = '03';
export const PHARMACIES = '07';
export const DENTAL_CARE = '08';
export const URGENT_CARE = '11';
export const MENTAL_HEALTH = '12';

/** The plan's list of specialties also has an entry for all of them. */
export const ALL_SPECIALTIES = 'All';
/** The same entry where the plan answers in Spanish. */
export const ALL_IN_SPANISH = 'Todos';

/** A kind of facility. */
export const EMERGENCY_ROOMS = '303';
