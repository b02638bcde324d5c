import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

interface VideoRequest {
  lang: string;
  uuid: boolean;
  videoId: string;
}

/** Tells the player where to find the member's own video. */
export interface VideoInfo {
  config?: {
    endPoint?: string;
    endpointMobile?: string;
    staticApiEndpoint?: string;
    staticApiEndpointMobile?: string;
    programId?: string;
    graphqlProgramId?: string;
    videoId?: string;
    poster?: string;
    /** The video itself, if there is one that is the same for everybody. */
    static?: unknown;
  };
  /** Needed by players that identify the member by a session. */
  videoSession?: string;
  eligible?: boolean;
  uniqueId?: string;
  otherEligibleVideos?: { videoId: string; header: string }[];
}

/** The member's own video about their benefits. */
interface BenefitsVideo {
  uuid?: string;
}

/** Personalised videos. */
export const videoOperations = {
  getSundaySkyInfo: get<VideoRequest, Envelope<VideoInfo>>(
    '/dashboard/sundaySkyInfo?language={lang}&uuidonly={uuid}&{tx}&videoId={videoId}',
  ),
  getSundaySkyGraphqlInfo: get<VideoRequest & { placement?: string }, Envelope<VideoInfo>>(
    '/dashboard/graphql/sundaySkyInfo?language={lang}&uuidonly=false&{tx}&videoId={videoId}[&placement={placement}]',
  ),
  getSundaySkyVideoData: get<void, Envelope<BenefitsVideo>>('/dashboard/sundaySkyVideoData?{tx}'),
} satisfies Record<string, Operation>;
