/*
 * Fetches the member's plan and its dependents as untyped records, so callers must check each
 * field before use.
 */
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

export const planOperations = {
  getPlan: get<void, Envelope<Record<string, unknown>>>('/member/plan?{tx}'),
  getPlanDependents: get<void, Envelope<Record<string, unknown>[]>>('/member/planDependents?{tx}'),
} satisfies Record<string, Operation>;
