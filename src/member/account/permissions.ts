import type { AccountRules } from '@/services/member/account';
import { myAccount } from '../account';

/** What the signed-in person may see and change in the account; undefined until the plan has said so. */
export const getPermissions = (root: object): AccountRules | undefined =>
  myAccount.read(root).accountConfigSuccess?.data.rules;

/** Whether any of these rights lets the member see something. */
export const ruleCheckObjects = (section: object | undefined): boolean =>
  Object.values(section ?? {}).some(right =>
    typeof right === 'object' && right !== null ? ruleCheckObjects(right) : Boolean(right),
  );
