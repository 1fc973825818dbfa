/*
 * Puts the camera and the code field on one screen, and lays a card over them when a code leads
 * somewhere. Both ways in feed the same `useCodeScanner`, which holds the typed code, the two
 * error flags and the result. A found lesson or track shows its card, from which the learner
 * either starts it or cancels and goes on scanning. Starting opens the page and then closes the
 * scanner, if the caller gave a way to close it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { goToHome } from '#/navigation/actions/drawer';
import { goToLesson } from '#/navigation/actions/lesson';
import { goToStartLesson, goToTrack } from '#/navigation/actions/pages';
import { CodeCamera, canReadCodes } from '#/platform/camera/CodeCamera';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { KeyboardAvoidingContainer } from '#/views/components/page/KeyboardAvoidingContainer';
import { Text } from '#/views/components/text/Text';
import { bodyText, veil70, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonActivationCodeInput } from './LessonActivationCodeInput';
import { ScanCaptureIndicator } from './ScanCaptureIndicator';
import { ScannedLessonCard, ScannedTrackCard } from './scannedCards';
import { useCameraPermission } from './useCameraPermission';
import { useCodeScanner } from './useCodeScanner';

/** Reads a code with the camera or takes a typed one. Without `onClose`, its cross leads home. */
export function LessonCodeScanner({ onClose }: { onClose?: () => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  // Decides only whether the camera is mounted. The field below doesn't depend on it, so a learner
  // who refuses the camera can still type a code.
  const permissionsGranted = useCameraPermission();
  const scanner = useCodeScanner();
  // A result doesn't unmount the camera, so reads can keep coming while a card is open; it is for
  // the scanner hook to deal with them.
  const { result } = scanner;

  // Shared by both cards. The page is opened before `onClose` runs; without `onClose`, the
  // navigation alone leaves the scanner.
  const start = (open: Thunk) => {
    dispatch(open);
    onClose?.();
  };

  // A wrong scan and a wrong typed code are told apart: `isWrongScan` goes to the indicator over
  // the camera, `isWrongCode` to the field. The cross comes after the camera in the tree, so it is
  // drawn on top of it. Where `canReadCodes` is false, the hint to scan is left out together with
  // its "or", and the field stands alone. The cards sit outside the keyboard container, as
  // siblings that cover it.
  return (
    <View style={styles.root}>
      <KeyboardAvoidingContainer bottomOffset={40}>
        <View style={styles.camera}>
          {permissionsGranted && <CodeCamera onBarCodeRead={scanner.onBarCodeRead} style={StyleSheet.absoluteFill} />}
          <ScanCaptureIndicator isWrongCode={scanner.isWrongScan} />
          <IconButton
            Icon={CloseIcon}
            accessibilityLabel={t('global-user:close')}
            fill={bodyText}
            onPress={() => (onClose ? onClose() : dispatch(goToHome()))}
            iconStyle={styles.cross}
            style={styles.close}
          />
        </View>
        <View style={styles.codeArea}>
          {canReadCodes && (
            <>
              <Text style={styles.hint}>{t('global-user:search.barcodeScan')}</Text>
              <Text style={styles.or}>{t('global-user:or')}</Text>
            </>
          )}
          <LessonActivationCodeInput
            code={scanner.lessonCode}
            isWrongCode={scanner.isWrongCode}
            onCodeChange={scanner.handleCodeChange}
            onFocus={scanner.hasFocus}
            onBlur={scanner.looseFocus}
            wrapperStyle={styles.field}
          />
        </View>
      </KeyboardAvoidingContainer>
      {result?.lessonFound && (
        <ScannedLessonCard
          lesson={result.lessonFound}
          liveSession={result.liveSessionFound}
          design={design}
          onStartLesson={() => start(openLesson(result.lessonFound, result.liveSessionFound))}
          onCancel={scanner.continueScan}
        />
      )}
      {result?.trackFound && (
        <ScannedTrackCard
          track={result.trackFound}
          design={design}
          onStartTrack={() => start(goToTrack(result.trackFound._id))}
          onCancel={scanner.continueScan}
        />
      )}
    </View>
  );
}

/**
 * A lesson found with a live session opens directly, with the session's id passed along; without
 * one, the learner goes to the lesson's start page first.
 */
const openLesson = (lesson: Lesson, session: LessonSession | undefined) =>
  session ? goToLesson(lesson, { liveSessionId: session._id }) : goToStartLesson(lesson._id);

/**
 * The camera area takes the height that the code area leaves free and clips what goes beyond it.
 * The cross is placed against this area, so it stays in the corner of the picture.
 */
const styles = StyleSheet.create({
  root: { flex: 1 },
  camera: { flex: 1, overflow: 'hidden', backgroundColor: bodyText },
  close: {
    position: 'absolute',
    top: 12,
    left: 12,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: veil70,
  },
  cross: { width: 14, height: 14 },
  codeArea: { alignItems: 'center', gap: 10, paddingVertical: 20, backgroundColor: white },
  hint: { maxWidth: 240, textAlign: 'center', color: bodyText },
  or: { fontWeight: 'bold', textTransform: 'uppercase', color: bodyText },
  field: { width: '75%', maxWidth: 480 },
});
