import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CachedImage } from '#/views/components/images/CachedImage';
import { RowBody } from '#/views/components/lists/RowBody';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonActionModal } from '../actions/LessonActionModal';
import { LessonTypeLine } from '../info/LessonTypeLine';
import { type LessonPressHandler, useOpenLesson } from '../useOpenLesson';
import { LessonRatingStars } from './LessonRatingStars';
import { LessonStatusCircle } from './LessonStatusCircle';
import { LessonViewsInfo } from './LessonViewsInfo';

export const ITEM_HEIGHT = 62;

type Props = {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  mainColor: string;
  showLessonType?: boolean;
  bottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: LessonPressHandler;
};

/** A lesson as a row. A long press opens its actions. */
export const LessonItem = memo(function LessonItem(props: Props) {
  const { lesson, lessonActivity, mainColor, showLessonType } = props;
  const open = useOpenLesson(lesson, props.onPress);
  const [showsActions, setShowsActions] = useState(false);

  return (
    <>
      <Touchable onPress={open} onLongPress={() => setShowsActions(true)} style={[styles.row, props.style]}>
        <View style={styles.pictures}>
          <CachedImage
            url={getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile')}
            placeHolderImage={defaultLessonPicture}
            style={showLessonType ? styles.smallPicture : styles.picture}
          />
          {showLessonType && <LessonTypeLine lesson={lesson} iconColor={mainColor} iconSize={22} />}
        </View>
        <RowBody
          marks={<LessonStatusCircle lesson={lesson} size={45} mainColor={mainColor} />}
          isUnderlined={props.bottomBorder}
        >
          <Text numberOfLines={2} style={styles.title}>
            {lesson.title}
          </Text>
          <View style={styles.facts}>
            <LessonRatingStars
              lesson={lesson}
              lessonActivity={lessonActivity}
              mainColor={mainColor}
              size={13}
              disabled
            />
            <LessonViewsInfo lesson={lesson} lessonActivity={lessonActivity} mainColor={mainColor} />
          </View>
        </RowBody>
      </Touchable>
      {showsActions && <LessonActionModal lesson={lesson} onClose={() => setShowsActions(false)} />}
    </>
  );
});

const styles = StyleSheet.create({
  row: { height: ITEM_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  // It gets narrower where the texts have no room for a word.
  pictures: { flexShrink: 1, gap: 2 },
  picture: { width: 46, maxWidth: '100%', height: 46, borderRadius: 8 },
  smallPicture: { width: 22, height: 22, borderRadius: 4 },
  title: { fontSize: 13, lineHeight: 15, fontWeight: 'bold', color: darkGrey500 },
  // Where both don't fit, as within a comment, the views wrap out of sight.
  facts: { maxHeight: 20, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, overflow: 'hidden' },
});
