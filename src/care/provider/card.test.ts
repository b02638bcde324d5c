/*
 * Checks three pure helpers with tables of cases: how a provider's start and end dates become a
 * change in the network, how program codes decide between office and video visits, and which
 * initials a name gives. The first table passes a fixed day, so its results don't depend on when
 * the tests run.
 */
import { networkChange, visitsOf } from './marks';
import { initialsOf } from './SSProviderImageCard';

/**
 * Months count from 0, so this is 10 June 2026.
 */
const today = new Date(2026, 5, 10);

// An end date equal to today still gives 'leaves', and only the day before gives 'left'. The date
// comes back exactly as it was written, even with a time and an offset.
test.each([
  ['2020-01-01', '9999-12-31', undefined],
  ['2026-06-11', '9999-12-31', { kind: 'joins', date: '2026-06-11' }],
  ['2026-06-10', undefined, undefined],
  ['2020-01-01', '2026-06-10', { kind: 'leaves', date: '2026-06-10' }],
  ['2020-01-01', '2026-06-09', { kind: 'left', date: '2026-06-09' }],
  ['2020-01-01', '2026-07-01T00:00:00-05:00', { kind: 'leaves', date: '2026-07-01T00:00:00-05:00' }],
])('from %s to %s', (effectiveDate, expirationDate, expected) =>
  expect(networkChange({ effectiveDate, expirationDate }, today)).toEqual(expected),
);

// Case doesn't matter, but the whole code must match: 'vcx' isn't taken for 'vc'.
test.each([
  [['VCO'], 'video'],
  [['ele', 'vc'], 'officeAndVideo'],
  [['vcx'], 'office'],
  [undefined, 'office'],
])('%s: patients are seen by %s', (codes, visits) =>
  expect(
    visitsOf({
      associationProgramsList: codes?.map(affiliationAssociationCode => ({ affiliationAssociationCode })),
    }),
  ).toBe(visits),
);

test.each([
  [{ firstName: 'ann', lastName: 'lee' }, 'AL'],
  [{ lastNameOrBusinessName: 'general hospital' }, 'G'],
  [{ firstName: 'Ann', lastName: 'Lee', lastNameOrBusinessName: 'Lee' }, 'ALL'],
  [{}, ''],
])('%o has the initials "%s"', (name, initials) => expect(initialsOf(name)).toBe(initials));
