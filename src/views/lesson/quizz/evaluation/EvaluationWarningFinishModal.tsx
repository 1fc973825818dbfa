import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, darkGrey300, white } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  nbrOfQuestionsLeft: number;
  /** There is then no way back to the questions. */
  isTimeElapsed: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

export function EvaluationWarningFinishModal({ design, nbrOfQuestionsLeft, isTimeElapsed, onClose, onConfirm }: Props) {
  const t = useTranslation();
  const warning =
    nbrOfQuestionsLeft > 0
      ? t('global-user:lesson.chapter.evaluation.finishEvaluationWithRemainingQuestionsWarning', {
          count: nbrOfQuestionsLeft,
        })
      : t('global-user:lesson.chapter.evaluation.finishEvaluationWarning');

  return (
    <SimpleModal
      label={t('global-user:lesson.chapter.evaluation.finishEvaluation')}
      onClose={onClose}
      disableOverlay={isTimeElapsed}
      isPermanent={isTimeElapsed}
      overlayStyle={styles.overlay}
      containerStyle={styles.card}
    >
      {({ closeWithAnimation }) => (
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Text style={styles.text}>
            {isTimeElapsed ? t('global-user:lesson.chapter.evaluation.timeElapsed') : warning}
          </Text>
          {!isTimeElapsed && (
            <>
              <Text style={[styles.text, styles.question]}>
                {t('global-user:lesson.chapter.evaluation.areYouSure')}
              </Text>
              <RoundedButton
                size="large"
                text={t('global-user:cancel')}
                bgColor={darkGrey300}
                textColor={white}
                onPress={closeWithAnimation}
                btnStyle={styles.button}
              />
            </>
          )}
          <RoundedButton
            size="large"
            text={t(isTimeElapsed ? 'global-user:validate' : 'global-user:confirm')}
            bgColor={design.mainColor}
            textColor={design.mainColorText}
            onPress={onConfirm}
            btnStyle={styles.button}
          />
        </ScrollView>
      )}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  card: { minWidth: 290, maxWidth: 340, maxHeight: '100%', padding: 0 },
  content: { alignItems: 'center', gap: 12, padding: 24 },
  text: { marginBottom: 4, fontSize: 16, lineHeight: 22, textAlign: 'center', color: darkBlue500 },
  question: { fontWeight: 'bold' },
  button: { width: 240 },
});
