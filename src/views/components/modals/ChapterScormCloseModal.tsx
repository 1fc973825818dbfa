/*
 * Shows a leave dialog whose texts, button colour and effect depend on how far the SCORM chapter
 * has come. The flags in the props are first reduced to whether it is finished and whether leaving
 * ends the lesson. Cancel closes the dialog with its animation, while the other button runs
 * `leave`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { closeFinishedLesson } from '#/navigation/actions/lesson';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../text/Text';
import { alertColor, darkGrey300, darkGrey500, white } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { CancelButton } from './CancelButton';
import { SimpleModal } from './SimpleModal';

const TEXTS = 'global-user:scorm.closeModal';

/** Asks before the learner leaves a SCORM chapter, and says how it ended. */
export function ChapterScormCloseModal(props: PortalProps['scorm-close-modal']) {
  const { scormCompleted, scormTerminated, scormSuccess, scormSuccessUnknown, onClose } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();

  // Either flag is enough to replace the warning by the texts of a finished chapter.
  const isFinished = scormCompleted || scormTerminated;
  // A terminated chapter of unknown success ends the lesson even if there are other notions. An
  // unfinished one never does: with `onlyOneNotion` alone, `leave` calls `onNext`.
  const endsLesson = (scormTerminated && scormSuccessUnknown) || (isFinished && props.onlyOneNotion);
  // Counts only once the chapter is finished. Without `scormSuccess`, an unknown result gets the
  // same title as a failed one.
  const outcome = scormSuccess ? 'completed.titleSuccess' : 'completed.title';
  const title = t(`${TEXTS}.${isFinished ? outcome : 'title'}`);

  // Takes one of three ways on, then calls `onLeave` and lastly `onClose`. It calls `onClose`
  // directly, so nothing here waits for a closing animation.
  const leave = () => {
    if (!endsLesson) props.onNext?.();
    else if (props.isLessonAchieved) dispatch(closeFinishedLesson());
    else props.triggerLessonFinish?.();
    props.onLeave?.();
    onClose?.();
  };

  return (
    <SimpleModal label={title} onClose={onClose}>
      {({ closeWithAnimation }) => (
        <>
          <Text role="heading" style={[styles.text, styles.title]}>
            {title}
          </Text>
          <Text style={styles.text}>{t(`${TEXTS}.${isFinished ? 'completed.subTitle' : 'subTitle'}`)}</Text>
          <View style={styles.buttons}>
            <CancelButton onPress={closeWithAnimation} style={styles.button} />
            <RoundedButton
              text={t(isFinished ? `${TEXTS}.continue` : 'global-user:quit')}
              textColor={white}
              bgColor={isFinished ? mainColor : alertColor}
              btnStyle={styles.button}
              onPress={leave}
            />
          </View>
        </>
      )}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 19, letterSpacing: -0.15, marginBottom: 21, color: darkGrey300 },
  title: { fontWeight: 'bold', color: darkGrey500 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { minWidth: 100 },
});
