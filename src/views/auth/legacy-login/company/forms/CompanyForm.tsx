/*
 * Gives the company login forms their common frame: the fields passed as children, one place for
 * an error, and the connect button. It keeps no values; the parent owns the fields and sends them
 * when onSubmit is called.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { Button } from '#/views/components/buttons/Button';
import { black, loginButtonBackground } from '#/views/components/theme/palette';
import { StepColumn } from '../../../steps/stepParts';
import { StepError } from '../../steps/stepErrors';

/**
 * Either error flag shows the same errorText, and loading goes to the button. Forms can spread
 * this state through unchanged.
 */
export type CompanyFormState = { loading?: boolean; errorPassword?: boolean; invalidLogin?: boolean };

type Props = CompanyFormState & {
  errorText: string;
  testIDs: { form?: string; error: string; button?: string };
  /**
   * Called without arguments, so the press event is dropped. A handler with an optional parameter,
   * such as logUser with its credentials, would otherwise take the event for its data.
   */
  onSubmit: () => void;
  children: ReactNode;
};

/** Fields on the login's coloured panel, above their error and their button. */
export function CompanyForm({ loading, errorPassword, invalidLogin, errorText, testIDs, onSubmit, children }: Props) {
  const t = useTranslation();
  // Applied after StepColumn's own layout only on a low window, where the content has to start
  // near the top.
  const isLow = useAppSelector(isLowScreen);
  return (
    <StepColumn style={isLow && styles.low}>
      <View testID={testIDs.form} style={styles.fields}>
        {children}
        <View testID={testIDs.error} style={styles.error}>
          {(errorPassword || invalidLogin) && <StepError>{errorText}</StepError>}
        </View>
      </View>
      <View testID={testIDs.button}>
        <Button
          label={t('global-user:login.connect')}
          bgColor={loginButtonBackground}
          textColor={black}
          mainColor={black}
          customStyle={styles.button}
          isLoading={loading}
          onPress={() => onSubmit()}
        />
      </View>
    </StepColumn>
  );
}

/**
 * The error box keeps 30 points even when empty, so a message up to that height appears without
 * pushing the button down.
 */
const styles = StyleSheet.create({
  // The column is higher than a low window: in its middle, the button would be out of sight.
  low: { marginTop: 30, marginBottom: 'auto' },
  fields: { width: '100%', gap: 12 },
  error: { minHeight: 30 },
  button: { width: 220, borderRadius: 20 },
});
