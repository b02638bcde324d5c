import type { PromptAnswer, SensorState } from './sensor';

interface StandIn {
  state?: SensorState;
  hasFaceId?: boolean;
  /** The answer to the system's request. */
  answer?: PromptAnswer;
}

/**
 * Browsers have no sensor for the app. To try the app with one, describe it in the tab's session storage:
 * sessionStorage.sensor = '{"state": "READY", "hasFaceId": true, "answer": "USER CANCEL"}'
 * Only at localhost: in a shared browser, somebody could store the next member's sign-in for themselves.
 */
const standIn = (): StandIn =>
  location.hostname === 'localhost' ? JSON.parse(sessionStorage.getItem('sensor') ?? '{}') : {};

export const readSensor = async (): Promise<SensorState> => standIn().state ?? 'UNAVAILABLE';

export const hasFaceId = async () => standIn().hasFaceId ?? false;

export const authenticateUser = async (_message: string, _cancel: string): Promise<PromptAnswer> =>
  standIn().answer ?? 'AUTHENTICATED';
