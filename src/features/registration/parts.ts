/** Also for somebody who has signed in and wants other questions. */
export { SecurityQuestions } from './questions/SecurityQuestions';
export { useSecurityQuestions } from './questions/useSecurityQuestions';
