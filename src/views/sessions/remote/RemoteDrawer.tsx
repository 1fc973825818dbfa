import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { headerHeight } from '#/models/app-context/screenClasses';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { isLiveSignaturePresenterScreen } from '#/models/sessions/live/liveStatus';
import { isLiveFinalScreen } from '#/models/sessions/live/remote';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { keyframes } from '#/views/components/animation/useRun';
import { Touchable } from '#/views/components/buttons/Touchable';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { Text } from '#/views/components/text/Text';
import { shadowsTop } from '#/views/components/theme/elevation';
import { darkGrey200, darkGrey300, divider, white } from '#/views/components/theme/palette';
import { RemoteNavigateHorizontalCarousel } from './cards/cardLists';
import { RemoteButtons, RemoteCompactButtons } from './RemoteButtons';
import { RemoteSessionInfos, RemoteSessionTitle } from './sessionBlocks';
import { useDrawerDrag } from './useDrawerDrag';
import type { RemoteProps } from './useRemoteControls';

/** What shows of the collapsed drawer. The live screen keeps that much free. */
export const TEASER_HEIGHT = 85;

const OPEN_HEIGHT = 470;
const QUIT_BUTTON_HEIGHT = 50;
const CAROUSEL_HEIGHT = 170;
const LEAST_HEIGHT = 260;

/** The remote control of phones and tablets, over the live screen. */
export function RemoteDrawer(props: RemoteProps) {
  const { liveSession, lesson, design } = props;
  const t = useTranslation();
  const window = useAppSelector(getWindowDimensions);
  const [isCollapsed, setIsCollapsed] = useState(isLiveSignaturePresenterScreen(liveSession));

  const fullHeight = OPEN_HEIGHT + (isLiveFinalScreen(props) ? QUIT_BUTTON_HEIGHT : 0);
  const room = window.height - headerHeight;
  const hasCarousel = fullHeight <= room;
  const height = hasCarousel ? fullHeight : Math.max(Math.min(fullHeight - CAROUSEL_HEIGHT, room), LEAST_HEIGHT);
  const travel = height - TEASER_HEIGHT;
  const { position, dragHandlers } = useDrawerDrag({ travel, isCollapsed, onSettle: setIsCollapsed });
  const compactOpacity = keyframes(position, [Math.min(TEASER_HEIGHT + height / 2, travel - 1), travel], [0, 1]);
  const bodyOpacity = keyframes(position, [TEASER_HEIGHT, travel - height / 4], [1, 0]);

  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Animated.View
        {...dragHandlers}
        style={[styles.drawer, OWN_GESTURES, { height, transform: [{ translateY: position }] }]}
      >
        <Touchable
          aria-label={t('global-user:live.remote.followToLive')}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
          style={styles.handle}
        >
          <View style={styles.grip} />
          {!isCollapsed && <Text style={styles.hint}>{t('global-user:live.remote.followToLive')}</Text>}
        </Touchable>
        <Inert when={isCollapsed} style={styles.body}>
          <Animated.View style={[styles.narrow, styles.head, { opacity: bodyOpacity }]}>
            <RemoteSessionTitle {...props} />
            <RemoteSessionInfos {...props} />
          </Animated.View>
          {hasCarousel && (
            <View style={styles.cards}>
              <RemoteNavigateHorizontalCarousel
                session={liveSession}
                {...{ lesson, design }}
                listWidth={window.width}
              />
            </View>
          )}
          <RemoteButtons {...props} containerStyle={styles.narrow} />
        </Inert>
        <Animated.View style={[styles.compact, !isCollapsed && styles.untouchable, { opacity: compactOpacity }]}>
          <Inert when={!isCollapsed} style={styles.centred}>
            <RemoteCompactButtons {...props} />
          </Inert>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', overflow: 'hidden', pointerEvents: 'box-none' },
  drawer: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: white, ...shadowsTop.lvl6 },
  handle: { height: 40, alignItems: 'center', gap: 6, paddingTop: 9 },
  grip: { width: 44, height: 5, borderRadius: 3, backgroundColor: darkGrey200 },
  hint: { fontSize: 12, color: darkGrey300 },
  body: { justifyContent: 'space-evenly', paddingBottom: 6 },
  narrow: { alignSelf: 'center', width: '100%', maxWidth: 400, paddingHorizontal: 16 },
  head: { gap: 10 },
  cards: { paddingVertical: 6, borderTopWidth: 1, borderBottomWidth: 1, borderColor: divider },
  compact: {
    position: 'absolute',
    top: 24,
    right: 0,
    left: 0,
    height: TEASER_HEIGHT - 24,
    paddingHorizontal: 16,
    backgroundColor: white,
  },
  centred: { justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
