import { layouts } from '@/features/idCard/screens';

/** The page with the card, which stands on a tab of the account too, by generation. */
export const cardPages = { virtualcard: layouts.virtualcard.idCard, frog: layouts.frog.idCard };

/** What the card leads to. */
export const cardDocument = layouts.virtualcard.document;
