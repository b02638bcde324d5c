import type { AccessRight } from '@/services/member/configuration';

/** Whether the signed-in person may change something: the right to see it is not enough. */
export const canEdit = <Right extends string>(
  rules: Readonly<Partial<Record<Right, AccessRight>>> | undefined,
  right: Right,
) => rules?.[right] === 'edit';
