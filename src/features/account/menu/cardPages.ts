import { layouts } from '@/features/idCard/screens';

/** The page with the ID card, which is also a tab of the account, by generation. */
export const cardPages = { virtualcard: layouts.virtualcard.idCard, frog: layouts.frog.idCard };

/** The page that the card opens. */
export const cardDocument = layouts.virtualcard.document;
