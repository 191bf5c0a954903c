import { logError } from '@src/common/log-error';

export interface JoinNowFormValues {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  confirm: string;
  /** Whether the customer wants the newsletter. Nothing until they have said so. */
  subscribe?: boolean;
}

export const noEntries: JoinNowFormValues = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirm: '',
};

/** What is kept of a form that isn't finished. A password never is. */
const kept = ['firstName', 'lastName', 'email', 'subscribe'] satisfies Array<keyof JoinNowFormValues>;

export const writeEntries = (values: JoinNowFormValues) => JSON.stringify(values, kept);

export function readEntries(text: string): JoinNowFormValues {
  try {
    return { ...noEntries, ...JSON.parse(text || '{}') };
  } catch (error) {
    logError(error);
    return noEntries;
  }
}
