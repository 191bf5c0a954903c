import { loadEnvironment } from '@framework/app-shell/environment';
import { press } from '@platform/in-tests';
import { startSandbox } from '@sandbox/in-tests';
import { render, screen, userEvent } from '@testing-library/react-native';
import { CMSFeedback } from './CMSFeedback';

const sandbox = startSandbox();

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  loadEnvironment({ prod: { app: { cms: { baseURL: new URL(sandbox.url).host } } } });
});

test('a report is sent with the address of its writer, and once more after a failure', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const onSubmit = jest.fn();
  await render(<CMSFeedback propertyId={7} referrer="app & web" onSubmit={onSubmit} />);
  await press('Report a Site Issue');
  await press('Submit Feedback');
  expect(screen.getByText('Please provide a valid email address')).toBeOnTheScreen();
  expect(screen.getByText('Please provide feedback about your visit')).toBeOnTheScreen();
  expect(onSubmit).not.toHaveBeenCalled();

  await userEvent.type(screen.getByLabelText('Email'), 'ada');
  await userEvent.type(screen.getByLabelText(/^How can we improve/), 'Two\nlines');
  await sandbox.fault({ match: 'site_feedback', status: 500 });
  await press('Submit Feedback');
  expect(await screen.findByText('An error has occurred. Please try again later.')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);
  await press('Submit Feedback');
  expect(await screen.findByText('Thank you for your feedback.')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Email')).toBeNull();
  expect(onSubmit).toHaveBeenLastCalledWith({ referrer: 'app & web', feedback: 'ada\nTwo\nlines' });
  const [, sent] = await sandbox.requests();
  expect(sent?.body).toBe(
    'Feedback%5Bproperty_id%5D=7&Feedback%5Breferrer%5D=app%20%26%20web&Feedback%5Bfeedback%5D=ada%0ATwo%0Alines',
  );

  await press('Close');
  await press('Report a Site Issue');
  expect(screen.getByLabelText('Email')).toHaveDisplayValue('');
  expect(screen.queryByText('Thank you for your feedback.')).toBeNull();
});
