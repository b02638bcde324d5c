/*
 * Covers the two ways to learn an outcome, by callback or by promise, over a stub channel, and
 * then the browser's channel over a stubbed `fetch`.
 */
import { mutualAuth } from './mutualAuth.web';
import { mutualAuthOver } from './mutualAuthOver';

test('whoever gives a callback learns the outcome there alone, the others from the promise', async () => {
  const refused = new Error('refused');
  const { getData, postData } = mutualAuthOver({
    getData: async address => `from ${address}`,
    postData: () => Promise.reject(refused),
    putData: async () => {},
  });
  const callback = jest.fn();
  expect(await getData('/a')).toBe('from /a');
  expect(await getData('/a', callback)).toBeUndefined();
  expect(await postData('/a', {}, callback)).toBeUndefined();
  // A success passes null and the result; a failure passes the error alone, with no second
  // argument.
  expect(callback.mock.calls).toEqual([[null, 'from /a'], [refused]]);
  await expect(postData('/a', {})).rejects.toBe(refused);
});

test('a browser takes no refusal for an answer', async () => {
  // `fetch` resolves even for a 403, so the rejection has to come from the check of `response.ok`.
  globalThis.fetch = jest.fn(async () => new Response('no', { status: 403 }));
  await expect(mutualAuth.putData('/a', { plan: 1 })).rejects.toThrow('status 403');
  expect(fetch).toHaveBeenCalledWith(
    '/a',
    expect.objectContaining({ method: 'PUT', credentials: 'include', body: '{"plan":1}' }),
  );
});
