import { act, fireEvent, screen } from '@testing-library/react-native';
import { EventEmitter } from 'expo';
import { draw } from '../drawForTest';
import { VideoFrame } from './VideoFrame';

const mockPlayer = Object.assign(new EventEmitter<Record<string, (event?: object) => void>>(), {
  duration: 60,
  play: jest.fn(),
  replay: jest.fn(),
});
jest.mock('expo-video', () => ({ VideoView: () => null, useVideoPlayer: () => mockPlayer }));

test('a film that has ended starts again, though the phone last told a time before its end', async () => {
  await draw(<VideoFrame address="film.mp4" title="Film" />);
  const tell = (event: string, details?: object) => act(() => mockPlayer.emit(event, details));
  await tell('playingChange', { isPlaying: true });
  await tell('timeUpdate', { currentTime: 59.7 });
  await tell('playToEnd');
  await fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  expect(mockPlayer.replay).toHaveBeenCalled();
  expect(mockPlayer.play).not.toHaveBeenCalled();
});
