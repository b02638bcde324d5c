import { randomUUID } from 'node:crypto';
import { aboutMemberOperations, type LegalDocument } from '../../../src/services/member/aboutMember';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { isDocument } from '../../fileTypes';
import { ownerOf } from '../../members/openPlan';
import { memoryOf } from '../../memory';
import { makePdf } from '../../pdf';
import { sendWarning } from '../../post/news';
import { legalPapers } from '../../texts/en/account/legalPapers';

interface Paper extends LegalDocument {
  /** In Base64. */
  content: string;
}

const scan = (docId: string, title: string, documentFamily: string, ...lines: string[]): Paper => ({
  docId,
  documentName: `${title}.pdf`,
  fileType: 'pdf',
  documentFamily,
  content: makePdf(title, 'en', lines).toString('base64'),
});

const FIRST: Readonly<Record<string, () => Paper[]>> = {
  KX1001: () => [
    scan(
      'poa',
      'Power of attorney',
      'POA',
      'Ada Sample lets Gus Sample act for her in all matters of health.',
    ),
  ],
  // There is room for one more.
  KX1003: () =>
    Array.from({ length: 15 }, (_, index) =>
      scan(`letter${index}`, `Court letter ${index + 1}`, 'OTHER', `Page ${index + 1} of 15`),
    ),
};

/** The app offers none after these. */
const MOST = 15;

/** The same in all plans of a member: otherwise, they wouldn't find what a helper has added in another one. */
function papersOf(asking: Asking) {
  const owner = ownerOf(asking);
  return memoryOf(owner).get('legalPapers', () => FIRST[owner.memberNumber]?.() ?? []);
}

/**
 * Tells the member, because a helper, or somebody with their unlocked phone, could send a power of attorney for
 * themselves.
 */
const tellMember = (asking: Asking) =>
  sendWarning(ownerOf(asking), 'papersChanged', `${asking.member.firstName} Sample`);

const known = (asking: Asking, docId: string) => {
  const paper = papersOf(asking).find(held => held.docId === docId);
  if (!paper) throw refuse(404, 'No such paper');
  return paper;
};

answer(aboutMemberOperations, {
  getAllLegalDocumentsInfo: call => ({
    data: papersOf(call).map(({ content: _content, ...paper }) => paper),
  }),
  getLegalDocumentInfo: call => ({ data: known(call, call.request.docId).content }),
  uploadLegalDocumentInfo: async call => {
    const { profile, documentName, documentFamily, notes, fileType, filetype } = call.request;
    const content = Buffer.from(await (profile as Blob).arrayBuffer()).toString('base64');
    checkMayChange(call);
    const type = fileType || filetype;
    // With other values, the member could neither open nor delete it.
    if ([documentName, documentFamily, notes ?? '', type ?? ''].some(text => typeof text !== 'string'))
      throw refuse(400, 'These are no texts');
    // A helper could write something here, too, which the member would read as the plan's words.
    if (!Object.hasOwn(legalPapers.paperKinds, documentFamily)) throw refuse(400, 'There is no such kind');
    // Devices decide by the type or, without one, by the file name.
    if (!isDocument(type || documentName)) throw refuse(400, 'Neither a document nor a photo');
    if (papersOf(call).length > MOST) throw refuse(400, 'There is no room for more');
    papersOf(call).unshift({
      docId: randomUUID(),
      documentName,
      documentFamily,
      notes,
      fileType: type,
      content,
    });
    tellMember(call);
    return { responseCode: '0' };
  },
  deleteLegalDocumentInfo: call => {
    checkMayChange(call);
    papersOf(call).splice(papersOf(call).indexOf(known(call, call.request.docId)), 1);
    tellMember(call);
    return { responseCode: '0' };
  },
});
