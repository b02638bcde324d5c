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
