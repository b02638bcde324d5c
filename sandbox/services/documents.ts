/*
 * Serves the library of documents, estimates, bills, health statements and tax forms. Lists are
 * filtered first and cut to the requested range last, so their totals count all matches. Single
 * files are found by ID, turned into PDFs and sent as Base64, and an unknown ID is refused with
 * 404. Requests for paper first check that the member may make changes, then count the letter and
 * send the news about it.
 */
import { whatToPay } from '../../src/member/payments/whatToPay';
import {
  type DocumentListRequest,
  documentOperations,
  type RangeRequest,
} from '../../src/services/member/documents';
import { statementOperations } from '../../src/services/member/statements';
import { olderDocumentOperations } from '../../src/services/older/documents';
import { checkMayChange, countFor } from '../account/rights';
import { answer, type Call, refuse } from '../answering';
import { languageIn, listIn, numberIn, textIn } from '../care/asking';
import { wordsIn } from '../care/search/spelling';
import { advanceEstimateFile, advanceEstimatesFor } from '../documents/advanceEstimates';
import { statementPdf, statementsFor } from '../documents/healthStatements';
import { documentsFor, entryOf, kindNames, kindOf } from '../documents/library';
import { taxFormPdf, taxFormsFor } from '../documents/taxForms';
import { dateInWords, isoDay } from '../members/days';
import { languageOf, openDelegation, ownerOf } from '../members/openPlan';
import { booksFor, owedIn } from '../payments/books';
import { invoicePdf } from '../payments/invoicePdf';
import { plansFor, schedulesFor } from '../payments/plans';
import { makePdf } from '../pdf';
import { sendNews } from '../post/news';
import { words } from '../words';

/** The requested part of a list. The last record is included. */
function partOf<Item>(items: readonly Item[], { start, end }: RangeRequest, range?: unknown): Item[] {
  // A `range` array wins over `start` and `end`.
  const [first, last] = Array.isArray(range) ? range : [start, end];
  // One is added because `slice` leaves out its end: 0 to 9 gives ten items. Without an end, the
  // rest of the list follows, since `slice` stops at the last item anyway.
  return items.slice(numberIn(first) ?? 0, (numberIn(last) ?? items.length) + 1);
}

function listFor(call: Call<DocumentListRequest & { range?: unknown }>) {
  const { request } = call;
  // Without a language, it returns the documents in all languages.
  const languages = listIn(request.language).map(languageIn);
  // Missing dates become empty strings, which switch off their side of the range below. Both days
  // are included.
  const [from = '', to = ''] = (request.dateRange ?? []).map(isoDay);
  const wanted = wordsIn(textIn(request.search) ?? '');
  // All wanted words must occur, in any order, and each may be part of a longer word. Without
  // wanted words, every document fits.
  const isAbout = (...texts: string[]) => {
    const words = wordsIn(texts.join(' ')).join(' ');
    return wanted.every(word => words.includes(word));
  };
  // Only the first requested kind counts.
  const kind = listIn(request.docType, '\n')[0];
  // The kind is requested in the reader's language, but a document's kind is named in its own. Its
  // position in one list of names finds the other name: the third Spanish kind is compared as the
  // third in the reader's language. Both lists must therefore keep the same order.
  const found = (languages.length ? languages : (['en', 'es'] as const)).flatMap(language =>
    documentsFor(call, language)
      .filter(
        document =>
          (!kind ||
            kindNames(languageOf(call))[kindNames(language).indexOf(kindOf(document, language))] === kind) &&
          (!from || document.date >= from) &&
          (!to || document.date <= to) &&
          isAbout(document.title, entryOf(document, language).service ?? '', ...document.lines),
      )
      .map(document => entryOf(document, language)),
  );
  return {
    data: partOf(found, request, request.range),
    totalNoOfRecords: found.length,
    totalCount: found.length,
  };
}

function pdfOf(call: Call<{ docId: string }>) {
  const { docId } = call.request;
  // The ending of the ID tells the language, so an ID must end in "-es" exactly if its document is
  // Spanish. Otherwise the search below looks in the wrong library.
  const language = languageIn(docId.endsWith('-es') ? 'es' : 'en');
  const document = documentsFor(call, language).find(({ id }) => id === docId);
  if (document) {
    const { title, date, lines, chapters } = document;
    // Chapters are made only for a PDF, and they get the origin of the current request.
    const further = chapters?.(new URL(call.context.req.url).origin) ?? [];
    return makePdf(title, language, [dateInWords(date, language), '', ...lines], ...further);
  }
  // An ID that isn't in the library may be that of a bill. The first book that yields an invoice
  // for it wins.
  const bill = booksFor(call)
    .map(book => invoicePdf(book, docId, languageOf(call)))
    .find(Boolean);
  if (!bill) throw refuse(404, 'No such document');
  return bill;
}

answer(documentOperations, {
  getInit: call => {
    const may = openDelegation(call)?.access ?? 'edit';
    // Without any books, billing statements are "view" even for members who may edit everything
    // else.
    return { rules: { billingStatements: booksFor(call).length ? may : 'view', estimates: may } };
  },
  getDocumentFormsList: listFor,
  getDocumentFormsFilter: call => ({
    data: { docType: kindNames(languageOf(call)), language: ['English', 'Spanish'] },
  }),
  // Estimates are tried first. `pdfOf` runs only if there is none with this ID, so its 404 can't
  // stop an estimate from opening.
  getDocumentFormsDetail: call => ({
    data: advanceEstimateFile(call, call.request.docId) ?? { pdfData: pdfOf(call).toString('base64') },
  }),
  getEstimatesList: call => {
    const estimates = advanceEstimatesFor(call);
    return {
      data: partOf(estimates, call.request, (call.request as { range?: unknown }).range).map(
        ({ id, title, date }) => ({
          CONTENT_ID: id,
          scheduledDate: date,
          'Diagnosis Description': title,
          language: languageOf(call) === 'es' ? 'Spanish' : 'English',
        }),
      ),
      totalCount: estimates.length,
    };
  },
  getBillingStatements: call => {
    const language = languageOf(call);
    const [from = '', to = ''] = (call.request.dateRange ?? []).map(isoDay);
    // Decides which plans await a payment from the member, with their payment schedules taken into
    // account. Only the contracts in this list can show the banner.
    const { plans: due } = whatToPay(plansFor(call), schedulesFor(call));
    // The code takes the first invoice of a book as the current one and all later ones as paid.
    // With three invoices and something still owed, the first is open and the other two are paid;
    // once nothing is owed, all three are. Positions are read before filtering, so a date range
    // can't make an older bill look current.
    const bills = booksFor(call)
      .flatMap(book =>
        book.invoices.map((invoice, position) => ({
          ...invoice,
          plan: book.contract.planName,
          isPaid: position > 0 || owedIn(book) === 0,
          isDue: position === 0 && due.some(({ contractId }) => contractId === book.contractId),
        })),
      )
      // The date shown with each bill.
      .filter(({ due }) => (!from || due >= from) && (!to || due <= to))
      .sort((one, other) => other.due.localeCompare(one.due));
    // An amount of 120.5 in a plan called Silver gives the title "Silver: $120.50". The word for a
    // paid bill comes before its due date.
    return {
      data: bills.map(({ id, amount, due, plan, isPaid, isDue }) => ({
        docId: id,
        title: `${plan}: $${amount.toFixed(2)}`,
        service: [
          ...(isPaid ? [words('Paid', 'Pagada')[language]] : []),
          `${words('Due', 'Vencimiento:')[language]} ${dateInWords(due, language)}`,
        ].join(' · '),
        // The banner only asks members to pay if nobody else does.
        displayPaymentBanner: isDue,
      })),
      totalNoOfRecords: bills.length,
    };
  },
  requestEoc: call => {
    // Must come first: if it throws, no letter is counted and no news is sent.
    checkMayChange(call);
    countFor(call, 'letters');
    sendNews(ownerOf(call), 'coverage');
    return { responseCode: '0' };
  },
});

// The older address gives the same list, so a change to `listFor` affects both.
answer(olderDocumentOperations, { documentsAndFormsList: listFor });

answer(statementOperations, {
  // The yearly ones use the same address.
  getHealthStatements: call =>
    statementsFor(call, call.context.req.query('statementType') === 'annual' ? 'annual' : 'monthly'),
  getHealthStatementsPdf: call => {
    // Either name of the ID is accepted, `guiId` first. With neither, an empty ID is looked up.
    const pdf = statementPdf(call, call.request.guiId ?? call.request.guid ?? '');
    if (!pdf) throw refuse(404, 'No such statement');
    return { data: { byteStream: pdf.toString('base64') } };
  },
  // The list gives only the ID and the year; the form itself is made when its details are
  // requested.
  getAllTaxStatements: call => ({
    data: taxFormsFor(call).map(({ formId, taxYear }) => ({ formId, taxYear })),
  }),
  getTaxStatementsDetailById: call => {
    const pdf = taxFormPdf(call, call.request.taxStatementId);
    if (!pdf) throw refuse(404, 'No such form');
    return { data: { pdf: pdf.toString('base64') } };
  },
  getTaxStatementsList: call => {
    checkMayChange(call);
    const { taxYear } = call.request;
    // Checked before counting, so that a request for a year without a form doesn't use up a
    // letter.
    if (!taxFormsFor(call).some(form => form.taxYear === taxYear)) throw refuse(404, 'No such form');
    countFor(call, 'letters');
    sendNews(ownerOf(call), 'taxForm', call.request.taxYear);
    return { responseCode: '0' };
  },
  getTaxStatementStatus: () => ({ responseCode: '0' }),
});
