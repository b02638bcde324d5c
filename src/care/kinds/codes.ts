/** The back ends' codes for the kinds of care. */
export const PRIMARY_CARE = '01';
export const SPECIALISTS = '02';
export const FACILITIES = '03';
export const PHARMACIES = '07';
export const DENTAL_CARE = '08';
export const URGENT_CARE = '11';
export const MENTAL_HEALTH = '12';

/** A kind of facility. */
export const EMERGENCY_ROOMS = '303';
