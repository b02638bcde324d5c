import type { FcrSurveyMeta } from '@/services/chat/templates';

const fcrTriggerKey = '_triggerfcr';

/** Whether this message asks for a survey instead of being a text. */
export const isFCRTrigger = (value: unknown): value is string =>
  typeof value === 'string' &&
  value.length > fcrTriggerKey.length &&
  value.toLowerCase().includes(fcrTriggerKey);

export const getFCRDisplay = (meta?: FcrSurveyMeta | null) => meta?.questions?.[0]?.display;

export function getFCRChoices(meta?: FcrSurveyMeta | null) {
  const choices = meta?.questions?.[0]?.choices;
  return Array.isArray(choices) && choices.length > 1 && choices.every(choice => choice?.display)
    ? choices
    : null;
}

export const isValidFCRMeta = (meta: unknown): meta is FcrSurveyMeta =>
  Boolean(getFCRDisplay(meta as FcrSurveyMeta) && getFCRChoices(meta as FcrSurveyMeta));

/** The answer to a survey, in its service's format. */
export function createCustomData(choice: number, meta: FcrSurveyMeta) {
  const [question] = meta.questions ?? [];
  const choiceId = question?.choices?.[choice]?.choiceId;
  if (!choiceId) console.error('Missing FCR choice id');
  return {
    sessionId: meta.sessionId ?? '',
    actionType: 'updateSession',
    selfServiceId: meta.embeddedData?.selfServiceId,
    done: true,
    responses: choiceId ? { [question?.questionId ?? '']: { [choiceId]: { selected: true as const } } } : {},
  };
}

/** Reads a survey, which may be sent as JSON text, or the text that ends it. */
export function extractSurveyData(body?: { data?: { val?: unknown }[] } | null): unknown {
  if (!Array.isArray(body?.data) || !body.data.length) return null;
  const val = body.data[0]?.val;
  if (typeof val === 'string' && val) {
    try {
      return JSON.parse(val);
    } catch {
      return val;
    }
  }
  if (val && typeof val === 'object' && 'questions' in val && val.questions) return val;
  console.warn('Not able to extract survey data');
  return null;
}
