/*
 * Lays out a title, a description and whatever controls the caller passes as one centred,
 * scrolling column, shared by the password form and the closing page.
 */
import { BrandText } from '@src/widgets/BrandText';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TitleText } from '@src/widgets/frame/TitleText';
import { FormColumn } from '@src/widgets/sign-in/FormColumn';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface DeletionPageProps {
  title: string;
  description: string;
  /**
   * Left out by the closing page, which has nothing to wait for.
   */
  isBusy?: boolean;
  children: ReactNode;
}

/** What the steps of an account's deletion look like. */
export const DeletionPage = ({ title, description, isBusy, children }: DeletionPageProps) => (
  <ScreenWrapper scroll>
    <FormColumn isBusy={isBusy}>
      <View style={styles.centred}>
        <TitleText style={styles.title}>{title}</TitleText>
        <BrandText style={styles.description}>{description}</BrandText>
        {children}
      </View>
    </FormColumn>
  </ScreenWrapper>
);

/**
 * `flexGrow` lets the column fill a tall screen, so that centring has an effect, and still grow
 * past a short one and scroll.
 */
const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center' },
  title: { marginBottom: 16, textTransform: 'uppercase' },
  description: { marginBottom: 30, fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
