const PARTLY = 'PARTIALLY_AVAILABLE';

/** Whether a price, or any price within it, is incomplete. */
export function isPartly(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  const { costAvailability, costAvailabilityStatus } = value as {
    costAvailability?: { status?: string } | null;
    costAvailabilityStatus?: string;
  };
  return (
    costAvailability?.status === PARTLY ||
    costAvailabilityStatus === PARTLY ||
    Object.values(value).some(isPartly)
  );
}
