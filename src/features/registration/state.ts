export { forgotUserId } from './calls/forgotUserId';
export { type LinkFailure, registration, type TypedFields } from './calls/registration';
export { resetPassword } from './calls/resetPassword';
