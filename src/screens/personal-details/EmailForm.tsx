import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { EmailField } from '@src/widgets/sign-in/EmailField';
import { StyleSheet } from 'react-native';
import type { DetailsFormProps } from './details-form';

/** Shows the address by which the shop knows the customer, and why it can't be changed. */
export const EmailForm = ({ account }: Pick<DetailsFormProps, 'account'>) => (
  <>
    <EmailField
      formFieldName="email"
      value={account.email}
      editable={false}
      iconUrl={assetsImages.lockBlack}
    />
    <BrandText style={styles.note}>{TLi18n.string(keys.personalDetails.prohibitChangesEmail)}</BrandText>
  </>
);

const styles = StyleSheet.create({ note: { fontSize: 13, lineHeight: 20, textAlign: 'center' } });
