import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LessonActionBtn } from '#/views/catalogue/lessons/actions/LessonActionBtn';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, white } from '#/views/components/theme/palette';
import { MOBILE_COLUMN_WIDTH } from '../layoutConstants';
import type { LessonStartProps } from '../useLessonStartProps';
import { LessonStartBackButton } from './LessonStartBackButton';

export const HEADER_BAR_HEIGHT = 50;

type Opacity = Animated.AnimatedInterpolation<number>;

type Props = Pick<LessonStartProps, 'design' | 'lesson' | 'canShowActionBtn' | 'canGoOutOfCapsule'> & {
  /** Of the white band behind the buttons. Without the band they cast shadows of their own. */
  opacity: Opacity;
};

export function LessonStartMobileHeaderBar({ design, lesson, canShowActionBtn, canGoOutOfCapsule, opacity }: Props) {
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.layer, { opacity }]}>
        <View style={styles.band} />
      </Animated.View>
      <View style={styles.row}>
        {canGoOutOfCapsule && (
          <Floating bandOpacity={opacity}>
            <LessonStartBackButton style={styles.circle} iconFill={black} iconStyle={styles.icon} />
          </Floating>
        )}
        {canShowActionBtn && lesson && (
          <Floating bandOpacity={opacity} style={styles.right}>
            <LessonActionBtn
              lesson={lesson}
              design={design}
              small
              useModal
              btnStyle={styles.circle}
              btnIconColor={black}
              btnIconStyle={styles.icon}
            />
          </Floating>
        )}
      </View>
    </View>
  );
}

function Floating(props: { bandOpacity: Opacity; style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={props.style}>
      <Animated.View style={[styles.layer, { opacity: Animated.subtract(1, props.bandOpacity) }]}>
        <View style={[styles.circle, elevationStyles.lvl3]} />
      </Animated.View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    width: '100%',
    height: HEADER_BAR_HEIGHT,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  band: { flex: 1, backgroundColor: white, ...elevationStyles.lvl3 },
  row: {
    width: '100%',
    maxWidth: MOBILE_COLUMN_WIDTH,
    flexDirection: 'row',
    paddingTop: 8,
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
  right: { marginLeft: 'auto' },
  circle: { width: 34, height: 34, borderRadius: 17, backgroundColor: white },
  icon: { width: 18, height: 18 },
});
