import type { AccessRight } from '@/services/member/configuration';

/** Whether the signed-in person may change something. The right to see it isn't enough. */
export const canEdit = <Right extends string>(
  rules: Readonly<Partial<Record<Right, AccessRight>>> | undefined,
  right: Right,
) => rules?.[right] === 'edit';
