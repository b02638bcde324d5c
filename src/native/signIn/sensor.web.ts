import type { PromptAnswer, SensorState } from './sensor';

interface StandIn {
  state?: SensorState;
  hasFaceId?: boolean;
  /** What the system's question will bring. */
  answer?: PromptAnswer;
}

/**
 * Browsers have no sensor for the app. The tab's session storage can describe one to try the app with:
 * sessionStorage.sensor = '{"state": "READY", "hasFaceId": true, "answer": "USER CANCEL"}'
 * Only at localhost: in a shared browser, somebody could have the next member's sign-in kept for themselves.
 */
const standIn = (): StandIn =>
  location.hostname === 'localhost' ? JSON.parse(sessionStorage.getItem('sensor') ?? '{}') : {};

export const readSensor = async (): Promise<SensorState> => standIn().state ?? 'UNAVAILABLE';

export const hasFaceId = async () => standIn().hasFaceId ?? false;

export const authenticateUser = async (_message: string, _cancel: string): Promise<PromptAnswer> =>
  standIn().answer ?? 'AUTHENTICATED';
