/*
 * Serves a page that fills its window with one video and reports playback as text messages. They
 * go through the React Native bridge if there is one, otherwise to the parent window. The script
 * from pages.ts runs after that and reports the title and any use.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { tellOfUse } from './pages';

const style = `
  html, body { height: 100%; margin: 0; background: #000 }
  video { display: block; width: 100%; height: 100% }
`;

/** Tells the app what happens in the video. */
const tellOfFilm = `
  const film = document.querySelector('video');
  const say = text => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
  const places = [10, 25, 50, 75];
  const tellLength = () => say('autoplay ' + Math.round(film.duration));
  if (film.readyState) tellLength();
  else film.addEventListener('loadedmetadata', tellLength);
  film.addEventListener('play', () => say('play'));
  film.addEventListener('pause', () => say('pause'));
  film.addEventListener('ended', () => say('videoEnded'));
  film.addEventListener('timeupdate', () => {
    while (places.length && film.currentTime / film.duration * 100 >= places[0]) say('Reached ' + places.shift() + '%');
  });
`;

/** Replaces the player of the company that makes videos for members. All videos have the same pictures here. */
export const player = new Hono().get('/', context => {
  context.header('Cross-Origin-Opener-Policy', 'same-origin-allow-popups');
  // The script follows the video element, which it looks up at once. Each mark is removed when
  // reported, so rewinding doesn't repeat it: a jump to 120 of 200 seconds is 60%, which sends 10,
  // 25 and 50 together and leaves 75.
  return context.html(
    html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${context.req.query('videoId') ?? 'Video'}</title>
          <style>${raw(style)}</style>
        </head>
        <body>
          <video src="/videos/benefits.mp4" poster="/videos/poster.png" controls playsinline preload="metadata"></video>
          <script>${raw(tellOfFilm + tellOfUse)}</script>
        </body>
      </html>`,
  );
});
