import { StyleSheet, View } from 'react-native';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { BlurredBackgroundImage } from '#/views/components/images/BlurredBackgroundImage';
import { scrim } from '#/views/components/theme/palette';
import { LessonStartInnerLarge } from './large/LessonStartInnerLarge';
import { LessonStartInnerSmall } from './small/LessonStartInnerSmall';
import { useLessonStartProps } from './useLessonStartProps';

type Props = {
  lessonId: Id;
  /** The page stands in place of the home: there is nowhere to go back to. */
  isIntroduction?: boolean;
};

export function LessonStartPage({ lessonId, isIntroduction }: Props) {
  const page = useLessonStartProps(lessonId, isIntroduction);
  const isDesktopScreen = useAppSelector(isDesktop);

  return (
    <View style={styles.page}>
      {isDesktopScreen ? (
        <>
          <BlurredBackgroundImage imageUrl={page.lessonImage} blurRadius={40} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <LessonStartInnerLarge {...page} />
        </>
      ) : (
        <LessonStartInnerSmall {...page} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: scrim },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
