import { getUbypPZNContentReq } from '@/member/chosenContent';
import { headingOf } from '@/member/plan/memberInfo';
import { type ContentItem, contentOperations } from '@/services/member/content';
import type { Envelope, ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';

/** In links, the text is nested one level deeper than in headings. */
const linkOf = ({ body }: ContentItem) =>
  body?.child?.findLast(({ attr }) => attr?.class === 'link1')?.child?.[0]?.child?.[0]?.text;

/** The editors' additions to the support page. */
export const supportModule = makeSlice(
  'supportModule',
  {
    state: {},
    calls: {
      getSupportAgeInContent: {
        request: 'getSupportAgeInContentRequest',
        success: 'getSupportAgeInContentSuccess',
        failure: 'getSupportAgeInContentFailure',
        keys: [
          'SupportAgeInContentFetching',
          'SupportAgeInContentSuccess',
          'SupportAgeInContentError',
          'SupportAgeInContentRequest',
        ],
        service: contentOperations.getSupportAgeInContent,
      },
      getSundaySkySupportContent: {
        request: 'sundaySkyContentSupportRequest',
        success: 'sundaySkyContentSupportSuccess',
        failure: 'sundaySkyContentSupportFailure',
        keys: [
          'SundaySkyContentSupportFetching',
          'SundaySkyContentSupportSuccess',
          'SundaySkyContentSupportError',
          'SundaySkyContentSupportRequest',
        ],
        service: contentOperations.getAgeInContent,
        gives: ({ data }: ServiceResponse<Envelope<ContentItem[]>>) =>
          (data?.data ?? []).map(item => ({
            visible: item.visible,
            name: item.name,
            header: headingOf(item),
            linkName: linkOf(item),
          })),
      },
      getUbypPZNContentReq,
    },
  },
  {},
);
