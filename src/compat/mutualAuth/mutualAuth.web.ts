import { mutualAuthOver } from './mutualAuthOver';

/** A browser presents the certificate that the member has put into it, to a back end that asks for one. */
const send = (method: string) => async (address: string, body?: object) => {
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(address, {
    method,
    headers,
    credentials: 'include',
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
