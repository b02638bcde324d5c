// Links to the programme's partners begin on the home too.
export { default as PartnerNotice } from './notice/PartnerNotice';
