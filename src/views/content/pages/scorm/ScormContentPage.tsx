import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { largeScreen } from '#/models/app-context/screenClasses';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { useFullScreenWhile } from '../../media/useFullScreenWhile';
import type { PageProps } from '../../pageProps';
import { CornerButton } from '../../web/CornerButton';
import { FullScreenContentWrapper } from '../../web/FullScreenContentWrapper';
import { ScormHostedPlayer } from './ScormHostedPlayer';
import { ScormPackageLoader } from './ScormPackageLoader';
import { useScormAttempt } from './useScormAttempt';

type Props = PageProps<'lesson' | 'lessonActive' | 'chapterIdx' | 'notionIdx' | 'onNext' | 'triggerLessonFinish'>;

/** A SCORM package. It exists only while it is on display: its server and its sounds end with it. */
export function ScormContentPage({ lesson, ...props }: Props) {
  const isFocused = useIsFocused();
  return lesson && isFocused ? <Attempt {...props} key={props.notion._id} lesson={lesson} /> : null;
}

function Attempt(props: Props & { lesson: Lesson }) {
  const { lesson, notion, chapterIdx } = props;
  const { showControls, notStandardized, closeButtonPosition } = notion.scormContent ?? {};
  const t = useTranslation();
  const { isCompleted, askToClose, round, ...attempt } = useScormAttempt(props);
  // A large window keeps its list of chapters.
  const [fillsScreen] = useState(() => getChapters(lesson).length <= 1 || !largeScreen());
  useFullScreenWhile(fillsScreen);

  const player = { lesson, notion, ...attempt };
  return (
    <FullScreenContentWrapper canGoOutOfFullScreen={showControls}>
      {Platform.OS === 'web' ? (
        <ScormHostedPlayer {...player} key={round} chapterIdx={chapterIdx} />
      ) : (
        <ScormPackageLoader {...player} key={round} />
      )}
      {notStandardized && isCompleted ? (
        <RoundedButton
          look="primary"
          text={t('global-user:scorm.closeModal.continue')}
          btnStyle={styles.continue}
          onPress={askToClose}
        />
      ) : (
        <CornerButton
          accessibilityLabel={t('global-user:quit')}
          position={closeButtonPosition}
          Icon={CloseIcon}
          iconColor={darkGrey500}
          onPress={askToClose}
        />
      )}
    </FullScreenContentWrapper>
  );
}

const styles = StyleSheet.create({
  continue: { position: 'absolute', top: 16, right: 16, minWidth: 105, borderWidth: 2, borderColor: white },
});
