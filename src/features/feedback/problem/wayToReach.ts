interface Preference {
  type?: string;
  optIn?: boolean;
}

/** How the member prefers to be contacted, in the words of the team that handles reports. */
export function wayToReach(preferences: readonly Preference[] | null | undefined) {
  const wants = (type: string) => preferences?.find(preference => preference.type === type)?.optIn === true;
  const ways = [wants('myPlanEmail') && 'Email', wants('myPlanSms') && 'Text'].filter(Boolean);
  return ways.join(' and ') || undefined;
}

const KINDS = ['preferenceWritten', 'preferenceSpoken'] as const;

/**
 * The member's language for letters or for calls. If the plan doesn't say which is which, the one for letters is first.
 */
export function contactLanguage(
  known: readonly { type?: string; value?: string }[] | null | undefined,
  kind: (typeof KINDS)[number],
) {
  const isNamed = known?.some(({ type }) => type);
  const language = isNamed
    ? known?.find(({ type }) => type?.toLowerCase() === kind.toLowerCase())
    : known?.[KINDS.indexOf(kind)];
  return language?.value || undefined;
}
