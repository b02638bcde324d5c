// Links to the programme's partners begin on the home too.
export { default as PartnerNotice } from './notice/PartnerNotice';
// The health center tells how far the member has come, and what its tasks earn.
export { pointsText } from './total';
export { YearSoFar } from './YearSoFar';
