export { forgotUserId } from './slices/forgotUserId';
export { type LinkFailure, registration, type TypedFields } from './slices/registration';
export { resetPassword } from './slices/resetPassword';
