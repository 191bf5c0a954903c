import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/** Answers with a document. The platform leaves out fields that are empty, lists too. */
export const answer = (c: Context, document: object) =>
  c.body(
    JSON.stringify({ _v: '20.4', ...document }, (_, value) => (isEmptyList(value) ? undefined : value)),
    200,
    { 'Content-Type': 'application/json; charset=UTF-8' },
  );

/** The answer to a request for a list, under the name that the resource gives it. */
export const answerList = (c: Context, list: readonly object[], name = 'data') =>
  answer(c, { count: list.length, start: 0, total: list.length, [name]: list });

/** The same for a list that the platform tells in pages: of ten entries, unless asked for others. */
export function answerPage(c: Context, list: readonly object[]) {
  const { start = 0, count = 10 } = c.req.query();
  const data = list.slice(Number(start), Number(start) + Number(count));
  return answer(c, { count: data.length, start: Number(start), total: list.length, data });
}

/** What to throw when a request is refused. */
export const refusal = (
  status: ContentfulStatusCode,
  type: string,
  message: string,
  details?: Record<string, unknown>,
) =>
  new HTTPException(status, {
    message,
    res: Response.json({ _v: '20.4', fault: { type, message, arguments: details } }, { status }),
  });

/** The body of a request; some come without one. */
export const bodyOf = async <Body extends object>(c: Context): Promise<Partial<Body>> =>
  (await c.req.text()) ? c.req.json<Body>() : {};
