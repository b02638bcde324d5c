// Parts of the planning center that other pages show.
export { PlanningCenterCard } from './PlanningCenterCard';
export { SignUpRow, useSignUpDay } from './SignUpRow';
