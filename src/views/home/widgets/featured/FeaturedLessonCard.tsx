import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage, isBattle } from '#/models/lessons/lessonFields';
import { useAppSelector } from '#/store/hooks';
import { useOpenLesson } from '#/views/catalogue/lessons/useOpenLesson';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, white } from '#/views/components/theme/palette';
import { BattleRingBackground } from './BattleRingBackground';

const RADIUS = 12;

export const FeaturedLessonCard = memo(function FeaturedLessonCard(props: { lesson: Lesson; design: Design }) {
  const { lesson, design } = props;
  const width = useAppSelector((state) => Math.min(200, getWindowDimensions(state).width / 2.3));
  const open = useOpenLesson(lesson);

  return (
    <Touchable activeOpacity={0.8} onPress={open} style={[styles.card, { width, backgroundColor: design.mainColor }]}>
      <CachedImage
        url={getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile')}
        placeHolderImage={defaultLessonPicture}
        style={[StyleSheet.absoluteFill, styles.picture]}
      />
      {isBattle(lesson) ? (
        <>
          <BattleRingBackground
            borderBottomLeftRadius={RADIUS}
            borderBottomRightRadius={RADIUS}
            style={[styles.ring, { height: width / 1.6 + 10 }]}
          />
          <Text numberOfLines={2} style={styles.battleTitle}>
            {lesson.title}
          </Text>
        </>
      ) : (
        <View style={styles.caption}>
          <View
            style={[
              StyleSheet.absoluteFill,
              styles.band,
              lesson.lessonAchieved && { backgroundColor: design.mainColor },
            ]}
          />
          <Text numberOfLines={3} style={styles.title}>
            {lesson.title}
          </Text>
        </View>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { height: 160, justifyContent: 'flex-end', borderRadius: RADIUS, ...elevationStyles.lvl2 },
  picture: { borderRadius: RADIUS },
  caption: { height: 65, justifyContent: 'center', paddingHorizontal: 8 },
  band: { opacity: 0.5, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS, backgroundColor: black },
  title: { fontSize: 14, lineHeight: 17, fontWeight: 'bold', textAlign: 'center', color: white },
  ring: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  battleTitle: { padding: 8, fontSize: 12, textAlign: 'center', color: black },
});
