interface Preference {
  type?: string;
  optIn?: boolean;
}

/** How the member wants to hear from the plan, in the words of those who look after reports. */
export function wayToReach(preferences: readonly Preference[] | null | undefined) {
  const wants = (type: string) => preferences?.find(preference => preference.type === type)?.optIn === true;
  const ways = [wants('myPlanEmail') && 'Email', wants('myPlanSms') && 'Text'].filter(Boolean);
  return ways.join(' and ') || undefined;
}

const KINDS = ['preferenceWritten', 'preferenceSpoken'] as const;

/** The language of letters, or of calls. Where the plan doesn't say which is which, the one of letters comes first. */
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
