// The home also has links to the programme's partners.
export { default as PartnerNotice } from './notice/PartnerNotice';
// The health center shows the member's progress, and the points for its tasks.
export { pointsText } from './total';
export { YearSoFar } from './YearSoFar';
