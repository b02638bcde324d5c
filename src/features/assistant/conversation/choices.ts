import type { ChatPcpRecord } from '@/services/chat/templates';
import { askAssistant } from './askAssistant';
import { bloomReachTrinary } from './chatTexts';
import { textsIn } from './converse';
import { rightMessage } from './messages';
import type { ChatStore } from './request';

/** "Make Dr. Ruth Okafor my primary care physician" */
export function postMakeMyPcpSelection(store: ChatStore, provider: ChatPcpRecord) {
  const texts = textsIn(store);
  const text = (key: 'label_make' | 'label_mypcp') => bloomReachTrinary(texts[key] || undefined, key, texts);
  const said = `${text('label_make')} ${provider.providerFullName ?? ''} ${text('label_mypcp')}`;
  const {
    ostrelcvProviderId,
    providerFirstName,
    providerLastName,
    requestEffectiveDate,
    tarnellAssignedSuffixNumber,
  } = provider;
  const UiCustomData = {
    ostrelcvProviderId,
    providerFirstName,
    providerLastName,
    requestEffectiveDate,
    tarnellAssignedSuffixNumber,
  };
  return askAssistant(store, { message: 'makeMyPCP', UiCustomData }, rightMessage(said));
}

export interface StatementChoice {
  /** Days in the format "YYYY-MM-DD". */
  selectedTimePeriod?: { fromDate: string; toDate: string };
  healthStatementType: 'monthly';
  /** The text for the member, such as "March 2024". */
  text: string;
}

/** The message that goes to the assistant with a period. */
const STATEMENTS = 'MonthlyStmt';

export function postHealthStatementSelection(
  store: ChatStore,
  { selectedTimePeriod, healthStatementType, text }: StatementChoice,
) {
  const UiCustomData = selectedTimePeriod && { selectedTimePeriod, healthStatementType };
  return askAssistant(store, { message: STATEMENTS, UiCustomData }, rightMessage(text));
}
