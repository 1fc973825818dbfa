import { StyleSheet, View } from 'react-native';
import { isBattle } from '#/models/lessons/lessonFields';
import { LessonImage } from '#/views/catalogue/lessons/cards/LessonImage';
import { BattleIcon } from '#/views/catalogue/lessons/lessonIcons';
import { BlurredBackgroundImage } from '#/views/components/images/BlurredBackgroundImage';
import { LessonPreviewImage } from '#/views/components/images/LessonPreviewImage';
import { black, white } from '#/views/components/theme/palette';
import type { LessonStartProps } from '../useLessonStartProps';
import { BarIcons } from './BarIcons';
import { HalfDemiCircleRightPicto } from './HalfDemiCircleRightPicto';

type Props = Pick<LessonStartProps, 'lesson' | 'design' | 'lessonImage' | 'onlyShowSessions' | 'nextSession'> & {
  size: number;
  isLocked: boolean;
};

export function LessonStartMobileHeaderImage(props: Props) {
  const { lesson, size, isLocked } = props;
  const square = (share: number, inset: number) =>
    ({ position: 'absolute', width: size * share, height: size * share, right: inset, bottom: inset }) as const;

  return (
    <View style={[styles.frame, { height: size }]}>
      <BlurredBackgroundImage imageUrl={props.lessonImage} blurRadius={15} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil, { opacity: isLocked ? 0.7 : 0.2 }]} />
      {lesson ? (
        <LessonImage lesson={lesson} size={size} isLocked={isLocked} style={styles.picture} />
      ) : (
        <LessonPreviewImage lesson={undefined} style={[StyleSheet.absoluteFill, styles.picture]} />
      )}
      {isBattle(lesson) && (
        <>
          <HalfDemiCircleRightPicto fill={props.design.mainColor} style={square(1 / 3, 0)} />
          <BattleIcon fill={white} style={square(1 / 9, size / 21)} />
        </>
      )}
      {props.onlyShowSessions && <BarIcons session={props.nextSession} style={styles.kinds} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', alignItems: 'center', backgroundColor: white },
  veil: { backgroundColor: black },
  picture: { borderRadius: 0 },
  kinds: { position: 'absolute', left: 10, bottom: 10 },
});
