/** @jest-environment node */

import { appealOperations } from '../../../src/services/member/appeals';
import { authorizationOperations } from '../../../src/services/member/authorizations';
import { claimOperations } from '../../../src/services/member/claims';
import { documentOperations } from '../../../src/services/member/documents';
import { answered, memberAsks } from '../../askForTest';

const ask = memberAsks('ada');
const range: [number, number] = [0, 99];

// The search word is what a card shows, which can differ from the status in the data: "in process"
// has to find "Pending".
test.each([
  ['in process', 'Pending'],
  ['denied', 'Denied'],
])('claims are found by the state on their cards: %s', async (search, status) => {
  const { data } = await answered(ask, claimOperations.getClaimsList, { range, search });
  // Comparing sets ignores how many claims there are, but fails if another status slips in or if
  // nothing is found.
  expect(new Set(data.map(claim => claim.status))).toEqual(new Set([status]));
});

test('authorizations and documents are found by what their cards call them', async () => {
  const partly = { range, searchKeyword: 'partly approved' };
  const { data } = await answered(ask, authorizationOperations.getAuthorizationsList, partly);
  expect(new Set(data.map(({ status }) => status))).toEqual(new Set(['Partial']));
  const wanted = { language: ['English'], search: 'directories' };
  const papers = await answered(ask, documentOperations.getDocumentFormsList, wanted);
  expect(papers.totalNoOfRecords).toBe(1);
});

test('appeals are filtered by the day on their cards, and their table tells how they ended', async () => {
  const { data } = await answered(ask, appealOperations.getAppeals, { range });
  for (const { appealDate = '', id } of data) {
    const [year, month, day] = appealDate.split('-');
    // The filter takes days as members write them, so "2026-09-07" becomes "09/07/2026". With the
    // same day at both ends, the range must include its ends.
    const date = `${month}/${day}/${year}`;
    const found = await answered(ask, appealOperations.getAppeals, { range, dateRange: [date, date] });
    // Other appeals may share the day, so the list only has to contain this one.
    expect(found.data.map(appeal => appeal.id)).toContain(id);
  }
  const file = await answered(ask, appealOperations.getAppealDownload, { range, format: 'csv' });
  // The file comes as base64. The quotation marks belong to the CSV cell, so the state and the
  // outcome must share one cell.
  expect(Buffer.from(file.data ?? '', 'base64').toString()).toContain('"Closed · Denied"');
});
