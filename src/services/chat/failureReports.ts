import type { Send } from '../client';
import { assistantOperations } from './assistant';

/** Tells the assistant's service of each answer of its own that failed. A report that fails itself is let go. */
export const reportingChatFailures =
  (send: Send): Send =>
  async (operation, request, options) => {
    const response = await send(operation, request, options);
    if (operation.backEnd === 'chat' && !response.ok) void send(assistantOperations.trackFailure, response);
    return response;
  };
