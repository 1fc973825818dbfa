import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { Button } from '#/views/components/buttons/Button';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, scrim, white } from '#/views/components/theme/palette';

type Props = { minPasswordLength: number; color?: string; onClose: () => void };

const TITLE = 'global-user:login.passwordStrength.explanation.title';
const KINDS = ['digits', 'upperCase', 'lowerCase', 'specialChar'] as const;

/** The explanation of the password rules, over the step. Only its own button closes it. */
export function PasswordInfos(props: Props) {
  const t = useTranslation();
  return (
    <ModalWindow animationType="slide" label={t(TITLE)} onBack={() => {}}>
      <View style={styles.backdrop}>
        <PasswordInfosCard {...props} />
      </View>
    </ModalWindow>
  );
}

function PasswordInfosCard({ minPasswordLength, color, onClose }: Props) {
  const t = useTranslation();
  const design = useAppSelector(getDesign);
  return (
    <View style={styles.card}>
      <TitleWithShowMore title={t(TITLE)} barColor={color} />
      <Text style={styles.text}>
        {t('global-user:login.passwordStrength.explanation.intro', { minChar: minPasswordLength })}
      </Text>
      <Text style={styles.text}>
        {KINDS.map((kind) => `- ${t(`global-user:login.passwordStrength.explanation.${kind}`)}`).join('\n')}
      </Text>
      <Button
        label={t('global-user:fusion.next')}
        bgColor={color}
        textColor={design.mainColorText}
        customStyle={styles.button}
        onPress={onClose}
      />
    </View>
  );
}

export function PasswordInfosButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <AccessibleTouchable
      aria-label={t('global-user:accessibilityLabel.login.passwordRules')}
      onPress={onPress}
      customWrapperStyle={styles.opener}
    >
      <CircleQuestionMark size={20} color={white} aria-hidden />
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: scrim,
  },
  card: { width: '100%', maxWidth: 400, gap: 16, padding: 24, borderRadius: 20, backgroundColor: white },
  text: { fontSize: 15, lineHeight: 23, color: darkBlue500 },
  button: { width: '100%' },
  opener: { alignItems: 'center', justifyContent: 'center' },
});
