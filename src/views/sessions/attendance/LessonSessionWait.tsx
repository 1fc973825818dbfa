/*
 * Draws the waiting page of a session: a blurred band with the lesson's picture hanging over its
 * lower edge, then the title, the presenters and an hourglass. It decides nothing about the
 * session. The parent shows it for as long as there is nothing to do, and may pass a button for
 * the footer. Sizes follow the window's width, which is read from the store.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Design } from '#/models/design/design';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { useAppSelector } from '#/store/hooks';
import { LessonImage } from '#/views/catalogue/lessons/cards/LessonImage';
import { BlurredBackgroundImage } from '#/views/components/images/BlurredBackgroundImage';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonSessionPresentersLine } from '#/views/lesson-start/info/LessonSessionPresentersLine';
import { SessionWaitAnimation } from '../live/animations/SessionWaitAnimation';
import { SessionScreenContainer } from '../SessionScreenContainer';
import { HourglassIcon } from '../sessionIcons';

type Props = {
  lesson: Lesson;
  lessonSession: LessonSession;
  design: Design;
  /** The presenter's button, in the place of the word that the session is in progress. */
  action?: ReactNode;
};

/**
 * Serves learners and presenters alike. Without an `action` the footer holds the notice in the
 * design's main colour.
 */
export function LessonSessionWait({ lesson, lessonSession, design, action }: Props) {
  const t = useTranslation();
  const { width } = useAppSelector(getWindowDimensions);
  const canShowProfiles = useAppSelector(areProfilePagesEnabled);
  // A window 420 wide gives a picture of 200. From 504 on it stays at 240.
  const size = Math.min(width / 2.1, 240);
  // The part of the picture that hangs below the band. With a size of 240 it is about 74, so the
  // negative top margin is about -166: the picture starts 74 under the band's top and ends 74
  // under its bottom.
  const overhang = size / 3.25;
  const notice = (
    <Text style={[styles.notice, { color: design.mainColor }]}>{`${t('global-user:session.inProgress')}...`}</Text>
  );

  // The scroll view takes the keyboard's focus through its tabIndex, so that it can be scrolled
  // without a pointer. The dark shade lies after the blurred image in the band, and so is drawn
  // over it.
  return (
    <SessionScreenContainer footer={action ?? notice}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View style={[styles.band, { height: size }]}>
          <BlurredBackgroundImage
            imageUrl={getLessonImage(lesson, 'site') || getChapterIcon(lesson, 0, 'site')}
            blurRadius={40}
            style={StyleSheet.absoluteFill}
          />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
        </View>
        <LessonImage lesson={lesson} size={size} style={{ marginTop: overhang - size }} />
        <View style={styles.column}>
          <Text style={styles.title}>{lesson.title}</Text>
          <LessonSessionPresentersLine lessonSession={lessonSession} enableGoToProfile={canShowProfiles} />
          <View style={styles.rest}>
            <SessionWaitAnimation Icon={HourglassIcon} size={140} color={design.mainColor} />
          </View>
        </View>
      </ScrollView>
    </SessionScreenContainer>
  );
}

/**
 * The growing content and column fill a tall screen and centre the hourglass in what is left. On a
 * short one they keep their natural height and the page scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  band: { width: '100%', overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  column: { flexGrow: 1, maxWidth: 280, alignItems: 'center', gap: 10, paddingVertical: 20 },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  rest: { flexGrow: 1, justifyContent: 'center' },
  notice: { fontSize: 17, fontWeight: 'bold' },
});
