/** @jest-environment node */

import { documentOperations } from '../../src/services/member/documents';
import { sessionOperations } from '../../src/services/member/session';
import { statementOperations } from '../../src/services/member/statements';
import { answered, memberAsks } from '../askForTest';
import { newYear, startOfMonth } from '../members/days';
import { lastTaxYear } from './taxYear';

const [last, before] = [lastTaxYear(), lastTaxYear() - 1].map(String);
const DRUGS = 'List of covered drugs';

test.each([
  // The years with tax forms, the first day for which the documents apply, and whether the plan covers medicines.
  ['ada', 'C1001', [before, last], newYear(), true],
  ['dina', 'C1004', [before, last].filter((year = '') => year >= newYear(-1).slice(0, 4)), newYear(), true],
  // This plan ended two years ago.
  ['dina', 'C1034', [newYear(-2).slice(0, 4)], newYear(-2), true],
  // This one starts next month, and only covers dental care.
  ['dina', 'C1024', [], startOfMonth(1), false],
  // Medicare sends this form itself.
  ['jo', 'C1013', [], startOfMonth(), true],
  ['carl', 'C1003', [], newYear(), false],
])('%s has of the plan %s: tax forms for %j, papers of %s', async (userId, contractNumber, ...expected) => {
  const ask = memberAsks(userId);
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber });
  const { data: forms = [] } = await answered(ask, statementOperations.getAllTaxStatements);
  const { data: papers = [] } = await answered(ask, documentOperations.getDocumentFormsList, {
    language: ['English'],
    docType: ['Plan documents'],
  });
  const [year = '', month = 1, day = 1] = (expected[1] as string).split('-');
  const written = new Date(Number(year), Number(month) - 1, Number(day)).toLocaleDateString('en-US', {
    dateStyle: 'medium',
  });
  expect({
    forms: forms.map(({ taxYear }) => taxYear),
    since: [...new Set(papers.map(({ service }) => service?.split(' · ')[1]))],
    drugs: papers.some(({ title }) => title === DRUGS),
  }).toEqual({ forms: expected[0], since: [written], drugs: expected[2] });

  const order = { taxYear: String(Number(before) - 5), formId: '1095B-old' };
  expect((await ask(statementOperations.getTaxStatementsList, order)).status).toBe(404);
});
