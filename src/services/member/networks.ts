/*
 * Describes the one request that fetches the codes of a member's provider networks, each marked
 * for dental and health.
 */
import { newId, type Operation, operationsOf } from '../operation';

const { post } = operationsOf('member');

/** The groups of providers that the member's plan covers. */
interface MemberNetworks {
  networks: { memberNetworkList: { networkCode: string; dental: boolean; health: boolean }[] };
}

export const networkOperations = {
  getNetworkCodes: post<{ codeRequest?: { cipid?: string } }, MemberNetworks>(
    '/pss/providers/lookup/networks',
    {
      applicationId: 'MWS',
      transactionId: newId,
      // Renames `cipid` to `cipId`, and yields undefined when `codeRequest` is missing.
      cipId: ({ codeRequest }) => codeRequest?.cipid,
      sourceSystem: 'mobile',
      tenantId: 'CalveraVaska',
    },
  ),
} satisfies Record<string, Operation>;
