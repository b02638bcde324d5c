import { act, renderHook } from '@testing-library/react-native';
import { useSectionScroll } from './useSectionScroll';

test('a press marks its section, also near the end of the page, until the member scrolls on', () => {
  const scrollTo = jest.fn();
  const { result } = renderHook(() =>
    useSectionScroll(['name', 'address', 'doctor'], { start: 20, gap: 10 }, scrollTo),
  );
  const scroll = (y: number) =>
    act(() =>
      result.current.onScroll({
        nativeEvent: {
          contentOffset: { y },
          layoutMeasurement: { height: 500 },
          contentSize: { height: 900 },
        },
      } as never),
    );
  for (const [key, height] of [
    ['name', 100],
    ['address', 400],
    ['doctor', 300],
    ['name', 200],
  ] as const)
    result.current.measure(key, height);

  act(() => result.current.show('address'));
  // Content that loaded late above the section has pushed it down.
  expect(scrollTo).toHaveBeenCalledWith(230);
  scroll(230);
  expect(result.current.selected).toBe('address');
  act(() => result.current.show('address'));
  scroll(400);
  scroll(400);
  expect(result.current.selected).toBe('address');
  scroll(399);
  scroll(400);
  expect(result.current.selected).toBe('doctor');
  scroll(0);
  expect(result.current.selected).toBe('name');
});
