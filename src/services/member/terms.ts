import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');

interface Consent {
  /** The kind of terms, in a list within a list. */
  type: string[][];
  consent: boolean;
  version: string;
}

type TermsAnswer = Envelope<{ opt_content?: string; opt_version?: string }>;

interface ConsentAnswer {
  responseCode: string;
}

export const termsOperations = {
  getTermsOfUse: get<{ touType: string }, TermsAnswer>(
    '/accountmanagement/termsOfUse?{tx}&touType={touType}',
  ),
  saveTermsOfUse: post<Consent, ConsentAnswer>(
    '/accountmanagement/termsOfUse?{tx}',
    eachSent('type', 'consent', 'version'),
  ),
} satisfies Record<string, Operation>;
