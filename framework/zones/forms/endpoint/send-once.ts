import isEqual from 'fast-deep-equal';
import type { EndpointRequest } from './request';

/** In milliseconds. The second press of a double click may come after a quick answer. */
const DOUBLE_CLICK = 1000;

/** What is sent again while it is on its way, or at once after that, has the answer that it had. */
export function sendOnce(send: (request: EndpointRequest) => Promise<unknown>) {
  let last: { request: EndpointRequest; answer: Promise<unknown>; end: number } | undefined;
  return (request: EndpointRequest): Promise<unknown> => {
    if (last && Date.now() < last.end && isEqual(last.request, request)) return last.answer;
    const sent = { request, answer: send(request), end: Number.POSITIVE_INFINITY };
    last = sent;
    sent.answer.then(
      () => {
        sent.end = Date.now() + DOUBLE_CLICK;
      },
      () => {
        sent.end = 0;
      },
    );
    return sent.answer;
  };
}
