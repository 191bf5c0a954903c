import { asMember } from '@framework/zones/as-member';
import { View, type ViewProps } from 'react-native';
import { FormProvider } from './FormProvider';

/** A form with all that is in it. */
export const FormZone = asMember<ViewProps>(
  ({ children, ...props }) => (
    <View {...props}>
      <FormProvider>{children}</FormProvider>
    </View>
  ),
  {},
);
