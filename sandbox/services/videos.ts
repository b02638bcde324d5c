/*
 * Answers two kinds of request for a member's video with the same description, and the second kind
 * also gets a session ID. A video that isn't made for the sandbox is marked as not eligible, and
 * the film about costs is offered instead.
 */
import { randomUUID } from 'node:crypto';
import { type VideoInfo, videoOperations } from '../../src/services/member/videos';
import { type Asking, answer } from '../answering';
import { languageOf } from '../members/openPlan';
import { isMadeFor } from '../videos';

const costsFilm = (call: Asking) =>
  languageOf(call) === 'es'
    ? { videoId: '2ACostSavingsSpanish', header: 'Cómo gastar menos en su atención' }
    : { videoId: '2ACostSavingsEnglish', header: 'How to spend less on care' };

/** The video company has its own IDs for members. */
const viewer = ({ memory }: Asking) => memory.get('filmViewer', () => ({ id: randomUUID() }));

const filmOf = (call: Asking & { request: { videoId: string } }): VideoInfo => {
  const { videoId } = call.request;
  return {
    config: {
      endpointMobile: 'https://example.com/player',
      programId: 'sample-plan',
      videoId,
      static: `https://example.com/videos/${videoId}.mp4`,
    },
    eligible: isMadeFor(videoId),
    uniqueId: viewer(call).id,
    otherEligibleVideos: isMadeFor(videoId) ? [] : [costsFilm(call)],
  };
};

answer(videoOperations, {
  getSundaySkyInfo: call => ({ data: filmOf(call) }),
  // `videoSession` is new with each request, while `uniqueId` stays the same for as long as the
  // member's memory keeps it.
  getSundaySkyGraphqlInfo: call => ({ data: { ...filmOf(call), videoSession: randomUUID() } }),
});
