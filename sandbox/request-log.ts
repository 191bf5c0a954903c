import { parseBody } from 'hono/utils/body';

export interface LoggedRequest {
  service: string;
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  /** What it was answered with, 0 if the connection broke. It is missing while the answer is on its way. */
  status?: number;
  /** For how many milliseconds a fault holds it back. */
  delay?: number;
}

export let requests: LoggedRequest[] = [];

export const clearRequests = () => {
  requests = [];
};

const queryOf = (url: URL) => {
  const query: LoggedRequest['query'] = {};
  for (const name of new Set(url.searchParams.keys())) {
    const values = url.searchParams.getAll(name);
    query[name] = values.length > 1 ? values : (values[0] ?? '');
  }
  return query;
};

const bodyOf = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
};

/** What a form holds, by field. Of files only names and sizes are kept. One that can't be read holds nothing. */
async function formOf(request: Request) {
  const form = await parseBody(request, { all: true }).catch(() => ({}));
  const describe = (value: string | File) =>
    typeof value === 'string' ? value : { name: value.name, size: value.size };
  return Object.fromEntries(
    Object.entries(form).map(([field, values]) => [field, [values].flat().map(describe)]),
  );
}

/** Writes a request down as it arrives; the status follows with the answer. */
export async function logRequest(service: string, request: Request): Promise<LoggedRequest> {
  const url = new URL(request.url);
  const entry: LoggedRequest = {
    service,
    method: request.method,
    path: url.pathname,
    query: queryOf(url),
    headers: Object.fromEntries(request.headers),
    body: undefined,
  };
  requests.push(entry);
  const isForm = entry.headers['content-type']?.startsWith('multipart/form-data');
  entry.body = isForm ? await formOf(request.clone()) : bodyOf(await request.clone().text());
  return entry;
}
