import { getLanguageContent } from '@/member/texts';
import { isAccepted, type ServiceResponse } from '@/services/response';
import { getReasonMessage, STANDARD_FAILURE_TEXT, standardFailure } from '@/slices/answers';

interface WithReason {
  responseCode?: string | number | null;
  data?: { responseCode?: string | number | null } | null;
}

/** The back end's reason code, which some answers nest one level deeper. */
export const reasonOf = (answer: WithReason | null | undefined) =>
  answer?.data?.responseCode ?? answer?.responseCode;

/** Adds the reason for a failure in the member's language. */
export function explained(response: ServiceResponse<unknown>, root: object) {
  const { careTeam } = getLanguageContent(root);
  const reasons = {
    '1': careTeam.contactError,
    '2': careTeam.inviteMemberMsg,
    '101106': careTeam.invalidReq,
    '101107': careTeam.memberReqError,
    '101108': careTeam.recordNotFound,
    '101109': careTeam.eABServices,
    '101110': careTeam.descEAB,
    '101119': careTeam.invalidReqError,
    '101144': careTeam.unableReqError,
    '101145': careTeam.providerSame,
    NF06: careTeam.providerNotValid,
    '-1': careTeam.serviceError,
    '02': careTeam.serviceError,
  };
  const fallback = careTeam.oppsError || STANDARD_FAILURE_TEXT;
  return standardFailure(
    response,
    getReasonMessage(reasons, reasonOf(response.data as WithReason), fallback),
  );
}

/** The provider services report an error by its code, or by an answer that repeats the request. True for real answers. */
export const isNoEcho = ({ status, data }: ServiceResponse<object>) =>
  status === 200 &&
  Boolean(data) &&
  isAccepted(data) &&
  !(Object(data).request !== undefined && Object(data).response !== undefined);
