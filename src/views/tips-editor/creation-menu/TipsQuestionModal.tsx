/*
 * Shows a translated title and text in a modal, with a single button to go on. It keeps no state
 * and does not close itself: the owner has to stop rendering it in both callbacks. A failure of
 * the portal is treated like a press on the close button, so the owner's state does not stay open
 * with nothing to show.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  style?: StyleProp<ViewStyle>;
  onClosePress: () => void;
  onConfirmPress: () => void;
};

/** How to ask so that colleagues answer. */
export function TipsQuestionModal({ design, style, onClosePress, onConfirmPress }: Props) {
  const t = useTranslation();
  // Used twice, as the modal's accessible label and as the visible heading, so both say the same.
  const title = t('global-user:tipsEdit.modalQuestionTip.title');
  return (
    <LoggedPortal name="tips-question-modal" onFailure={onClosePress}>
      <SimpleModal label={title} showCloseBtn onClose={onClosePress} containerStyle={[styles.card, style]}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{t('global-user:tipsEdit.modalQuestionTip.content')}</Text>
        </ScrollView>
        <RoundedButton
          text={t('global-user:lesson.chapter.button.gotit')}
          bgColor={design.mainColor}
          textColor={design.mainColorText}
          onPress={onConfirmPress}
          btnStyle={styles.button}
        />
      </SimpleModal>
    </LoggedPortal>
  );
}

/**
 * The card grows no higher than its container. The text sits in a scroll view and the button
 * outside it, so the button does not scroll away with a long text.
 */
const styles = StyleSheet.create({
  card: { maxWidth: 420, maxHeight: '100%', gap: 20 },
  content: { gap: 14 },
  title: { paddingRight: 28, fontSize: 17, fontWeight: 'bold', color: bodyText },
  text: { fontSize: 15, lineHeight: 24, color: bodyText },
  button: { width: '100%' },
});
