/*
 * Handles writing to the plan: topics, plans and claims to choose from, new messages, replies,
 * drafts and attachments. Drafts and files are kept through the letter box, while new messages and
 * replies go through `begin` and `reply`. A new message is checked first, so that its plan, person
 * and claim belong to the member. Files are uploaded before the message, which then only carries
 * references to them.
 */
import {
  type AttachmentReference,
  composeOperations,
  type Draft,
} from '../../../src/services/member/compose';
import { type Asking, answer, type Call, refuse } from '../../answering';
import { isDocument } from '../../fileTypes';
import { authorizationsOf } from '../../members/claims/authorizationsOf';
import { claimsFor } from '../../members/claims/claimsFor';
import { claimsOf } from '../../members/claims/claimsOf';
import { day } from '../../members/days';
import { checkOpenNumber, contractOf, languageOf, openPlan } from '../../members/openPlan';
import { fullName, peopleOn } from '../../members/relationshipList';
import { conversationIn, keepFile, letterBoxOf } from '../../messages/letterBox';
import { newId } from '../../messages/newId';
import { begin, reply } from '../../messages/post';
import { recordOfFile } from '../../messages/records';
import { topics } from '../../messages/topics';

/**
 * Undefined if no plan has this name. `checkMatter` turns that into a refusal, whereas `claimsOn`
 * falls back to the open plan.
 */
const planNamed = ({ member }: Asking, name?: string | null) =>
  member.plans.find(({ contract }) => contract.planName === name)?.contract;

const DONE = { responseCode: 'MCS000' };

/** Whoever reads a letter trusts what it says about its plan, person and claim, so these must be the member's own. */
function checkMatter(call: Asking, { plantype, claimNumber, ...named }: Record<string, string | undefined>) {
  // A plan that is named but unknown leaves this undefined and is refused below. Only a request
  // without a plan name falls back to the open plan.
  const contract = plantype ? planNamed(call, plantype)?.contractNumber : contractOf(call);
  const person = [named.memberfirstname, named.memberlastname].filter(Boolean).join(' ');
  const language = languageOf(call);
  // A missing person or claim number passes, since a message needn't be about either. The name is
  // compared with the start of the full name, so a first name alone is enough. A claim number may
  // also be that of an authorization.
  const isOwn =
    contract !== undefined &&
    (!person || peopleOn(contract).some(one => fullName(one).startsWith(person))) &&
    (!claimNumber ||
      [...claimsOf(contract, language), ...authorizationsOf(contract, language)].some(
        ({ record }) => record.id === claimNumber,
      ));
  if (!isOwn) throw refuse(403, 'This is about somebody else');
}

/** The older message center uses other names for some fields. */
function sendMessage(call: Call<object>) {
  // The cast covers the field names of both message centers, such as `topicId` and `topicID`.
  // Nothing has checked these fields yet, hence the fallbacks when the conversation begins.
  const sent = call.request as Record<string, string> & {
    uploadFileMetadata?: AttachmentReference[];
    feedbackloopRequestDetails?: { hccid?: string };
  };
  // Spaces alone count as no message. The text itself is passed on untrimmed.
  if (!sent.message?.trim()) throw refuse(400, 'A message has words');
  // First, because the other refusal would tell helpers whose name or claim is right.
  letterBoxOf(call);
  checkMatter(call, sent);
  checkOpenNumber(call, sent.feedbackloopRequestDetails?.hccid);
  const conversation = begin(
    {
      topic: sent.topic ?? '',
      topicId: sent.topicId ?? sent.topicID ?? '',
      subject: sent.subject ?? '',
      message: sent.message,
      claim: sent.claimNumber,
      plan: sent.plantype,
      person: { memberfirstname: sent.memberfirstname, memberlastname: sent.memberlastname },
      files: sent.uploadFileMetadata ?? [],
    },
    call,
  );
  return { ...DONE, data: { caseId: conversation.id } };
}

const openDrafts = ({ status }: Draft) => status !== 'closed';

/**
 * Fields in the request replace those of the stored draft, but the ID stays and the time is set
 * anew. An update with status 'closed' therefore removes the draft, because closed ones are
 * filtered out before the list is stored. An unknown ID is refused, not saved as a new draft.
 */
function changeDraft({ request, ...call }: Call<Draft>) {
  const box = letterBoxOf(call);
  if (!box.drafts.some(({ draftid }) => draftid === request.draftid)) throw refuse(404, 'No such draft');
  box.drafts = box.drafts
    .map(draft =>
      draft.draftid === request.draftid
        ? { ...draft, ...request, draftid: draft.draftid, time: Date.now() }
        : draft,
    )
    .filter(openDrafts);
  return DONE;
}

/** The claims of the plan that the message is about, which isn't always the open one. */
function claimsOn(call: Call<{ plantype?: string | null }>) {
  const contract = planNamed(call, call.request.plantype);
  return contract ? claimsOf(contract.contractNumber ?? '', languageOf(call)) : claimsFor(call);
}

/**
 * Dates are compared as text, which works for year-first dates like those of `day`. A plan that
 * expires today isn't over yet, and one without a date never is.
 */
const isOver = (date?: string) => Boolean(date && date < day());

answer(composeOperations, {
  getMessageTopics: () => ({ data: topics, topics }),
  getPlanInfo: call => {
    const shown = call.member.plans.map(({ contract }) => ({
      planName: contract.planName ?? '',
      relationships: peopleOn(contract.contractNumber ?? ''),
      isOver: isOver(contract.expirationDate),
    }));
    // The open plan comes first.
    const open = openPlan(call)?.contract.planName;
    // The difference is -1 if `one` is the open plan, 1 if `other` is, and otherwise 0. As sorting
    // is stable, the remaining plans keep their order, and `plansThat` keeps it within both lists.
    shown.sort((one, other) => Number(other.planName === open) - Number(one.planName === open));
    const plansThat = (over: boolean) =>
      shown
        .filter(plan => plan.isOver === over)
        .map(({ planName, relationships }) => ({ planName, relationships }));
    return { data: { activeContracts: plansThat(false), inactiveContracts: plansThat(true) } };
  },
  getClaims: call => ({
    data: claimsOn(call).map(({ record: { id, facility, service } }) => ({
      claimId: id,
      facility,
      service,
    })),
  }),
  sendMessage,
  postReplyConversation: call => {
    const { caseId, message, attachments } = call.request;
    reply(conversationIn(call, caseId), message, attachments, call);
    return DONE;
  },
  postSaveDraftMessage: call => {
    // The ID and time come after the request's fields, so they win over any that the app sends.
    const draft = { ...call.request, draftid: newId('draft'), time: Date.now() };
    letterBoxOf(call).drafts.push(draft);
    return DONE;
  },
  putUpdateDraftMessage: changeDraft,
  // A file of the wrong kind is reported in a normal answer with status REJECTED, not as an error,
  // and nothing is kept.
  addAttachment: call => {
    const { fileName, content } = call.request;
    if (!isDocument(fileName)) return { data: { status: 'REJECTED', fileName } };
    return { data: recordOfFile(keepFile(fileName, content, call)) };
  },
  // Here the file arrives as binary form data, so it is turned into base64 text before it is kept.
  // Only its ID is returned, unlike the whole record from `addAttachment`.
  uploadFile: async call => {
    const file = call.request.file as File;
    if (!isDocument(file.name)) return { responsemessage: 'We can’t take this file.' };
    const content = Buffer.from(await file.arrayBuffer()).toString('base64');
    return { id: keepFile(file.name, content, call).id };
  },
});
