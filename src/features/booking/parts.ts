// Shown on a doctor's page if the member has a visit there.
export { OwnVisitLine } from './review/OwnVisitLine';
