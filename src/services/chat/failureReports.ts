import type { Send } from '../client';
import { assistantOperations } from './assistant';

/**
 * Reports each failed answer of the assistant's service to that service. If the report fails too, it is
 * dropped. Requests that the member has cancelled don't count as failed.
 */
export const reportingChatFailures =
  (send: Send): Send =>
  async (operation, request, options) => {
    const response = await send(operation, request, options);
    const hasFailed = !response.ok && response.problem !== 'CANCEL_ERROR';
    if (operation.backEnd === 'chat' && hasFailed) void send(assistantOperations.trackFailure, response);
    return response;
  };
