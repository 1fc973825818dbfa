import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordBarStrengthWithTooltip } from '../password/PasswordBarStrengthWithTooltip';

/** How strong a new password is, once there is one. */
export function StrengthRow({ password }: { password: string }) {
  const description = useTranslation()('global-user:login.passwordStrengthGroup.description');
  const { mainColor } = useDesign();
  if (!password) return null;
  return <PasswordBarStrengthWithTooltip {...{ password, description, mainColor }} wrapperStyle={styles.row} />;
}

const styles = StyleSheet.create({ row: { width: '100%' } });
