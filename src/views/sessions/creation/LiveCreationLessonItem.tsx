/*
 * Draws a lesson as a row in which a live session can be started from: picture, title, number of
 * contents and a play sign. A press does not start anything by itself. It opens the tutorial modal
 * through the store, with the lesson and a way to close it again.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { useTranslation } from '#/i18n/useTranslation';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { ITEM_HEIGHT, type LessonItem } from '#/views/catalogue/lessons/rows/LessonItem';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';
import { PlayIcon } from '../sessionIcons';

/**
 * Takes the same props as the catalogue's LessonItem and has the same height, so it can stand in a
 * list laid out for that one.
 */
export function LiveCreationLessonItem({ lesson, mainColor, style }: ComponentProps<typeof LessonItem>) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // A lesson without the number counts as 0, and the line is then left out instead of reading "0".
  const count = lesson.nbrOfContents ?? 0;
  // Handed to the modal along with the lesson, so that the modal can be closed without knowing
  // which portal it was opened in.
  const onClose = () => dispatch(hidePortal(PORTALS.LIVE_TUTORIAL_MODAL));

  // The picture is the lesson's own, else the icon of its first chapter, with a bundled one as
  // placeholder. The count is written before the translated word and also passed to it, so that
  // the word can follow the number: 1 and 5 may need different forms.
  return (
    <Touchable
      onPress={() => dispatch(showPortal(PORTALS.LIVE_TUTORIAL_MODAL, { lessonId: lesson._id, lesson, onClose }))}
      style={[styles.row, style]}
    >
      <CachedImage
        url={getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile')}
        placeHolderImage={defaultLessonPicture}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {lesson.title}
        </Text>
        {count > 0 && (
          <Text numberOfLines={2} style={styles.count}>
            {`${count} ${t('global-user:lesson.chapter.quizz.content', { count })}`}
          </Text>
        )}
      </View>
      <View style={[styles.ring, { borderColor: mainColor }]}>
        <PlayIcon fill={mainColor} style={styles.play} />
      </View>
    </Touchable>
  );
}

/**
 * The ring's radius of 17 is half its side of 34, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 5,
    backgroundColor: white,
    ...elevationStyles.lvl2,
  },
  picture: { width: 46, height: 46, borderRadius: 5 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 13, fontWeight: 'bold', color: darkGrey500 },
  count: { fontSize: 12, color: darkGrey300 },
  ring: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 17 },
  play: { width: 12, height: 12 },
});
