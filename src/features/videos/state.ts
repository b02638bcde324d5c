/*
 * Defines the slice with the calls that look up films and the editors' content. The film lookups
 * share one description of how an answer is read, and differ in their action names, their keys and
 * partly in the service. The lookup for the other film uses the same service as the plain one, but
 * has names and keys of its own, so that the two aren't mixed up.
 */
import { getUbypPZNContentReq } from '@/member/chosenContent';
import { type VideoInfo, videoOperations } from '@/services/member/videos';
import type { Envelope, ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

const lookUp = {
  passes: 'ok+innerData',
  /** All data about the video, flattened. */
  gives: ({ data }: ServiceResponse<Envelope<VideoInfo>>) => {
    // Fields beside config win over those of the same name inside it, because they are spread
    // last: config { a: 1, b: 2 } next to a: 3 gives { a: 3, b: 2 }. Without any data the result
    // is an empty object.
    const { config, ...info } = data?.data ?? {};
    return { ...config, ...info };
  },
  fails: 'nothing',
} as const satisfies Partial<Call>;

/** Personal videos for members. */
export const sundaySky = makeSlice(
  'sundaySky',
  {
    state: {},
    calls: {
      getUserSundaySkyVideo: {
        ...lookUp,
        request: 'SundaySkyRequest',
        success: 'SundaySkySuccess',
        failure: 'SundaySkyFailure',
        keys: ['videoFetching', 'videoSuccess', 'videoError', 'videoRequest'],
        service: videoOperations.getSundaySkyInfo,
      },
      /** For a video other than the current one. */
      getUserSundaySkyVideoOne: {
        ...lookUp,
        request: 'SundaySkyRequestOne',
        success: 'SundaySkySuccessOne',
        failure: 'SundaySkyFailureOne',
        keys: ['otherVideoFetching', 'otherVideoSuccess', 'otherVideoError', 'otherVideoRequest'],
        service: videoOperations.getSundaySkyInfo,
      },
      getUserSundaySkyGraphqlVideo: {
        ...lookUp,
        request: 'SundaySkyGraphqlRequest',
        success: 'SundaySkyGraphqlSuccess',
        failure: 'SundaySkyGraphqlFailure',
        keys: ['graphqlVideoFetching', 'graphqlVideoSuccess', 'graphqlVideoError', 'graphqlVideoRequest'],
        service: videoOperations.getSundaySkyGraphqlInfo,
      },
      getUbypPZNContentReq,
    },
  },
  {},
);
