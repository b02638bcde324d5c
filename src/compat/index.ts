/**
 * Slices, service rows and helpers of older generations that no page of this app uses. They are for code that a plan
 * adds to the app: it imports them from here, or dispatches their requests. This file is loaded after the home, so that
 * these are answered. Add nothing new here.
 */
export { forgotPasswordOperations, forgotUserIdOperations } from '@/services/older/recovery';
export { olderRegistrationOperations } from '@/services/older/registration';
export * from './assessments';
export { carePlan } from './carePlan/state';
export * from './errorHandler';
export { mutualAuth } from './mutualAuth/mutualAuth';
export { myplan } from './myplan';
export { olderMatch } from './olderDoctorMatch';
export * from './olderSupport';
export * from './otherIdCards';
export * from './scalers';
export * from './theme';
