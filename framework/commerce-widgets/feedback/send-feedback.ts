import { env } from '@framework/app-shell/environment';
import type { TLNetwork } from '@framework/network';
import { stringify } from 'qs';

interface Feedback {
  property_id?: string | number;
  vid?: string;
  referrer?: string;
  feedback: string;
}

/** Reports to the editors' content service. Only a sandbox is asked without encryption. */
export function sendFeedback(http: TLNetwork, feedback: Feedback): Promise<unknown> {
  const host = env?.app?.cms?.baseURL ?? '';
  const scheme = host.startsWith('localhost') ? 'http' : 'https';
  return http.post(`${scheme}://${host}/site_feedback/feedbacks/add`, stringify({ Feedback: feedback }), {
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
  });
}
