import { getLanguage } from '@/member/useLanguage';
import type { Operation } from '@/services/operation';
import type { Judged, JudgedInside } from '@/services/registration/statuses';
import { type ServiceResponse, saysSomething } from '@/services/response';
import { reasonOf } from './reasons';

type AnyAnswer = Judged & JudgedInside & { token?: string };
type AnyRequest = { token?: string | null } | undefined;

const codeIn = ({ response, responseCode }: AnyAnswer) => response?.responseCode ?? responseCode;

/**
 * For services whose answer has a status code. Adds the code and its message to the answer under this request's names,
 * and the token for the next step. Refusals also count as answers, because the page decides what to do.
 */
export const judged = <Request, Answer, Status extends string, Message extends string = `${Status}Message`>(
  _operation: Operation<Request, Answer>,
  status: Status,
  message = `${status}Message` as Message,
) => ({
  sends: (request: Request, root: object) => ({ ...request, language: getLanguage(root) }),
  passes: ({ ok, data }: ServiceResponse) => ok && saysSomething(data),
  gives({ data }: ServiceResponse, request: AnyRequest) {
    const answer = data as AnyAnswer;
    const code = codeIn(answer);
    return {
      ...answer,
      token: answer.token ?? request?.token,
      [status]: code ?? null,
      [message]: reasonOf(code),
    } as unknown as Answer & { token?: string | null } & Record<Status, string | null> &
      Record<Message, string>;
  },
});

const MINUTE = 60_000;
const DAY = 24 * 60;

/**
 * After too many attempts, the time of the next one. Undefined if the plan doesn't say, or if it isn't within a day,
 * because pages only show the time.
 */
export function lockedUntil({ response, retryAfterMinutes }: Judged & JudgedInside): Date | undefined {
  const minutes = response?.retryAfterMinutes ?? retryAfterMinutes;
  return minutes && minutes < DAY ? new Date(Date.now() + minutes * MINUTE) : undefined;
}
