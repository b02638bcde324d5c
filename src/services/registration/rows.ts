import type { Language } from '../member/session';
import { operationsOf } from '../operation';

export const { get, post, put } = operationsOf('registration');

/** The language of the app, for whoever has none on file yet: the emails are for them too. */
export interface Spoken {
  language?: Language;
}

/** Ends most bodies. */
export const tail = {
  sourceSystem: 'mobile',
  languagePreference: (request: object) => (request as Spoken).language ?? 'en',
  companyId: '1',
};

/** How the device introduces itself here: there is one form for all systems. */
export const deviceOn =
  (deviceChannel: string) =>
  (_request: unknown, { device }: { device: object }) => ({ ...device, deviceChannel, os: 'android' });
