import type { GiftCertificateItemDocument } from '@framework/adapters/commerce-cloud/mapping/documents';
import { keys, TLi18n } from '@src/i18n';
import { defineSchema, emailRequirements, requiredText } from '@src/widgets/forms/rules';
import { formatISO } from 'date-fns/formatISO';

const mandatory = requiredText(TLi18n.string(keys.giftCard.emptyFieldError)).trim();

export const recipientSchema = defineSchema({
  recipientsName: mandatory,
  recipientsEmail: emailRequirements,
  timeZone: mandatory,
});

/** Who gets a digital gift card, from whom and when. */
export const newRecipient = () => ({
  recipientsName: '',
  recipientsEmail: '',
  fromName: '',
  personalMessage: '',
  /** A day such as "2027-01-31". */
  date: formatISO(new Date(), { representation: 'date' }),
  /** The hour of that day, such as "9 AM". */
  timeZone: '',
});

export type Recipient = ReturnType<typeof newRecipient>;

export const toGiftCertificate = (recipient: Recipient, amount: number): GiftCertificateItemDocument => ({
  c_pid: `DIGGC_GLD_${Math.trunc(amount)}`,
  amount,
  recipient_name: recipient.recipientsName,
  recipient_email: recipient.recipientsEmail,
  sender_name: recipient.fromName || undefined,
  message: recipient.personalMessage || undefined,
  c_sendDate: recipient.date,
  c_sendTime: recipient.timeZone,
});
