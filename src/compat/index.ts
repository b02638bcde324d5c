/**
 * Slices, service rows and helpers of older generations that the plan's other software uses by name, though no page of
 * this app does. This file is loaded after the home, so that the slices are in the store and calls to them are
 * answered. Add nothing new here.
 */
export { forgotPasswordOperations, forgotUserIdOperations } from '@/services/older/recovery';
export { olderRegistrationOperations } from '@/services/older/registration';
export * from './assessments';
export { carePlan } from './carePlan/state';
export { mutualAuth } from './mutualAuth/mutualAuth';
export { myplan } from './myplan';
export { olderMatch } from './olderDoctorMatch';
export * from './olderSupport';
export * from './otherIdCards';
export * from './scalers';
export * from './theme';
