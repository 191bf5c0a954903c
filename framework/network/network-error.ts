import type { AxiosError, AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';

/** Whether a request failed, as against the code around it. The answer, if there was one, is at `response`. */
export const isNetworkError = (error: unknown): error is AxiosError =>
  error instanceof Error && 'isAxiosError' in error;

/** What is left of a request on an error that may be logged: no header, body or query. */
const withoutSecrets = ({ method, baseURL, url }: AxiosRequestConfig) =>
  ({ method, baseURL, url: url?.split('?')[0] }) as InternalAxiosRequestConfig;

export function redact(error: unknown): never {
  if (isNetworkError(error)) {
    error.config = error.config && withoutSecrets(error.config);
    error.request = undefined;
    if (error.response) {
      error.response.config = withoutSecrets(error.response.config);
      error.response.request = undefined;
    }
  }
  throw error;
}
