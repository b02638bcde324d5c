import type { Send } from '../client';
import { assistantOperations } from './assistant';

/**
 * Tells the assistant's service of each answer of its own that failed. A report that fails itself is let go, and what
 * the member has given up has not failed.
 */
export const reportingChatFailures =
  (send: Send): Send =>
  async (operation, request, options) => {
    const response = await send(operation, request, options);
    const hasFailed = !response.ok && response.problem !== 'CANCEL_ERROR';
    if (operation.backEnd === 'chat' && hasFailed) void send(assistantOperations.trackFailure, response);
    return response;
  };
