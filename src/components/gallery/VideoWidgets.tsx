/*
 * Shows a video with a running log of its events below it, and a link with a picture.
 */
import { useState } from 'react';
import { AppText } from '../text/AppText';
import { SundaySkyCommonLink } from '../video/SundaySkyCommonLink';
import { VideoFrame } from '../video/VideoFrame';

export function VideoWidgets() {
  // Appended through an updater function, so events that arrive before the next render aren't
  // lost.
  const [events, setEvents] = useState('');
  return (
    <>
      <VideoFrame
        address="/film.webm"
        title="Your plan in two minutes"
        onEvent={event => setEvents(told => `${told} ${Object.values(event).join(' ')},`)}
      />
      <AppText>{events}</AppText>
      <SundaySkyCommonLink
        title="Cómo ahorrar en sus medicamentos con receta"
        image={{ uri: '/none.png' }}
        onPress={() => {}}
      />
    </>
  );
}
