/** Offers of the partner who counts them by number. */
const LUCET_OFFERS = ['6', '8', '9', '10'];

/** What the back end learns of an answer to an offer of help with mental health. */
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
