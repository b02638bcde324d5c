import { playingTime } from './playingTime';

test('the time of a video is told in minutes and seconds', () => {
  expect([5, 59, 75.9, 600, 3600, 3725].map(playingTime)).toEqual([
    '00:05',
    '00:59',
    '01:15',
    '10:00',
    '60:00',
    '62:05',
  ]);
});
