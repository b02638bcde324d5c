/**
 * What other software of the plan knows by name, while no page of this app uses it: slices, service rows and helpers of
 * its older generations. It is loaded after the home, so that the slices are in the store and whoever asks one of them
 * gets an answer. Nothing new belongs here.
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
