/** Sends requests over a channel on which the back end and this app both prove their identity. */
export interface Channel {
  getData: (address: string) => Promise<unknown>;
  postData: (address: string, body: object) => Promise<unknown>;
  putData: (address: string, body: object) => Promise<unknown>;
}

type Callback = (error: unknown, result?: unknown) => void;

/** With a callback, the outcome is reported only to the callback. */
async function tell(answer: Promise<unknown>, callback?: Callback) {
  if (!callback) return answer;
  await answer.then(
    result => callback(null, result),
    error => callback(error),
  );
}

export const mutualAuthOver = (channel: Channel) => ({
  getData: (address: string, callback?: Callback) => tell(channel.getData(address), callback),
  postData: (address: string, body: object, callback?: Callback) =>
    tell(channel.postData(address, body), callback),
  putData: (address: string, body: object, callback?: Callback) =>
    tell(channel.putData(address, body), callback),
});
