// What other pages show of the planning center.
export { PlanningCenterCard } from './PlanningCenterCard';
export { SignUpRow, useSignUpDay } from './SignUpRow';
