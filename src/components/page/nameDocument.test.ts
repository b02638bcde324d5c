/*
 * Calls `nameDocument` with a plain object as `document` and checks which page names reach the
 * title. A pattern without the dot means that every name in the row was held back.
 */
import { en } from '../../../sandbox/texts/en/en';
import { es } from '../../../sandbox/texts/es/es';
import { nameDocument } from './nameDocument.web';

/**
 * `nameDocument` ignores names equal to those of its previous call, so two neighbouring rows with
 * the same names would check an old title.
 */
const page = { title: '' };
Object.assign(globalThis, { document: page });

test.each([
  [en, ['Claim details', 'Harbor Family Practice'], /^Claim details · /],
  [en, ['Benefits', 'Visits during pregnancy'], /^Benefits · /],
  [en, ['', 'Visits during pregnancy'], /^[^·]+$/],
  [en, ['Make a payment'], /^Make a payment · /],
  [en, ['My plan'], /^My plan · /],
  [en, ['Mental health'], /^[^·]+$/],
  [en, ['Expecting a child'], /^[^·]+$/],
  [es, [es.appNavigation.maternity], /^[^·]+$/],
  [en, ['', 'Why was my MRI not paid?'], /^[^·]+$/],
])('a browser’s history tells nothing of a member’s health: %#', (texts, names, title) => {
  nameDocument(names, texts);
  expect(page.title).toMatch(title);
});
