import { mutualAuthOver } from './mutualAuthOver';

/** Browsers present the certificate that the member has installed, if a back end asks for one. */
const send = (method: string) => async (address: string, body?: object) => {
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(address, {
    method,
    headers,
    credentials: 'include',
    cache: 'no-store',
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`status ${response.status}`);
  return response.text();
};

export const mutualAuth = mutualAuthOver({
  getData: send('GET'),
  postData: send('POST'),
  putData: send('PUT'),
});
