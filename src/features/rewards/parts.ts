// Links to the programme's partners begin on the home too.
export { default as PartnerNotice } from './notice/PartnerNotice';
// The health center tells how far the member has come.
export { YearSoFar } from './YearSoFar';
