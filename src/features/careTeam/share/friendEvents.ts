import { sendEvent } from '@/services/analytics';

/** Events for what members do with their family and friends. They contain no names. */
export const countFriendCall = () => sendEvent('care team scenario', 'friends/family', 'making call');
export const countEmergencyContact = () =>
  sendEvent('care team scenario', 'friends/family', 'add/remove emergency contact');
export const countRelation = (relation: string) =>
  sendEvent('care team scenario', 'friends/family detail', `slecected relation${relation}`);
export const countSection = () =>
  sendEvent('care team scenario', 'care team navigation', 'personal information');
