// A doctor's page tells of the visit that the member has there.
export { OwnVisitLine } from './review/OwnVisitLine';
