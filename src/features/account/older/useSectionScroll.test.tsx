import { act, renderHook } from '@testing-library/react-native';
import { useSectionScroll } from './useSectionScroll';

test('a press marks its section, also near the end of the page, until the member scrolls on', async () => {
  const scrollTo = jest.fn();
  const { result } = await renderHook(() =>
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

  await act(() => result.current.show('address'));
  // Content that loaded late above the section has pushed it down.
  expect(scrollTo).toHaveBeenCalledWith(230);
  await scroll(230);
  expect(result.current.selected).toBe('address');
  await act(() => result.current.show('address'));
  await scroll(400);
  await scroll(400);
  expect(result.current.selected).toBe('address');
  await scroll(399);
  await scroll(400);
  expect(result.current.selected).toBe('doctor');
  await scroll(0);
  expect(result.current.selected).toBe('name');
});
