import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Button } from '#/views/components/buttons/Button';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText } from '#/views/components/theme/palette';

type Props = {
  label: string;
  design: Design;
  onGotItPress?: () => void;
  onModalClose?: () => void;
  children?: ReactNode;
};

export function WarnModal({ label, design, onGotItPress, onModalClose, children }: Props) {
  const t = useTranslation();
  return (
    <SimpleModal
      label={label}
      position="top"
      onClose={onModalClose}
      overlayStyle={styles.overlay}
      containerStyle={[styles.card, elevationStyles.lvl6]}
    >
      <Text style={styles.label}>{label}</Text>
      {children}
      <Button
        label={t('global-user:lesson.chapter.button.gotit')}
        onPress={onGotItPress}
        bgColor={design.mainColor}
        textColor={design.mainColorText}
      />
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'transparent' },
  card: { maxWidth: 650, gap: 20 },
  label: { fontSize: 18, textAlign: 'center', color: bodyText },
});
