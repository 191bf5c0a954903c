import { init } from '@sentry/react-native';
import { startCrashReporter } from './crash-reporter';

test('reports and traces name requests without their parameters', () => {
  startCrashReporter({ tracesSampleRate: 1 });
  const { beforeBreadcrumb, beforeSendSpan } = jest.mocked(init).mock.lastCall?.[0] ?? {};
  const url = 'https://shop.example/customers?email=kim@mail.example#token';
  const request = { type: 'http', data: { method: 'GET', url } };
  expect(beforeBreadcrumb?.(request)?.data).toEqual({ method: 'GET', url: 'https://shop.example/customers' });
  const data = { 'http.url': url, 'http.query': '?email=kim@mail.example', 'http.fragment': '#token' };
  const span = { data, span_id: '1', trace_id: '1', start_timestamp: 0 };
  expect(beforeSendSpan?.(span).data).toEqual({
    'http.url': 'https://shop.example/customers',
    'http.query': '',
    'http.fragment': '',
  });
});
