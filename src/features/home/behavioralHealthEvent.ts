/** Offers from the partner who identifies them by number. */
const LUCET_OFFERS = ['6', '8', '9', '10'];

/** The log entry for a member's answer to an offer of mental health support. */
export function behavioralHealthEvent(careContentId: string | number, choice: 'call' | 'visit' | 'later') {
  const isLucet = LUCET_OFFERS.includes(`${careContentId}`);
  const lucet = `USE_CASE_${careContentId}_LUCET_${choice === 'call' ? 'PHONE' : 'SSO'}`;
  const other = `CARE_CONTENT_ID_${careContentId}${choice === 'later' ? '_REMIND_ME_LATER' : ''}`;
  return {
    capability: 'DASHBOARD',
    subCapability: 'BH_BANNER',
    subSubCapability: isLucet ? lucet : other,
  };
}
