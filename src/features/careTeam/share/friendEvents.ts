import { sendEvent } from '@/services/analytics';

/** What members do with their family and friends. Events name nobody. */
export const countFriendCall = () => sendEvent('care team scenario', 'friends/family', 'making call');
export const countEmergencyContact = () =>
  sendEvent('care team scenario', 'friends/family', 'add/remove emergency contact');
export const countRelation = (relation: string) =>
  sendEvent('care team scenario', 'friends/family detail', `slecected relation${relation}`);
export const countSection = () =>
  sendEvent('care team scenario', 'care team navigation', 'personal information');
