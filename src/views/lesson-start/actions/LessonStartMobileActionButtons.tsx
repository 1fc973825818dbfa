import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lessonNeedStartDateActivation } from '#/models/lessons/locks';
import { getStartActions, type LessonStartAction } from '#/models/lessons/startPage';
import { shadowsTop } from '#/views/components/theme/elevation';
import { darkGrey100, white } from '#/views/components/theme/palette';
import { AvailableFrom } from '../info/AvailableFrom';
import { MOBILE_COLUMN_WIDTH } from '../layoutConstants';
import type { BlockProps } from '../useLessonStartProps';
import { ACTION_BUTTONS, isOffered } from './actionButtons';

type Props = BlockProps<'design' | 'user' | 'allLessonsActive' | 'integrationType' | 'now'> & { isTablet: boolean };

const BAND_HEIGHT = 72;

export function LessonStartMobileActionButtons(props: Props) {
  const { lesson, design, user, isTablet } = props;

  if (lessonNeedStartDateActivation(lesson, props.now)) {
    return (
      <View style={styles.band}>
        <AvailableFrom lesson={lesson} style={[styles.date, { color: design.mainColor }]} />
      </View>
    );
  }

  const actions = getStartActions(lesson, props.allLessonsActive, props.integrationType, props.now).filter(isOffered);
  if (actions.length === 0) return null;

  const fillsBand = isTablet && ['scan', 'start', 'continue'].includes(actions[0] ?? '');
  const button = (action: LessonStartAction, style: StyleProp<ViewStyle>) => {
    const ActionBtn = ACTION_BUTTONS[action];
    return <ActionBtn key={action} {...{ lesson, design, user }} btnStyle={style} />;
  };

  return (
    <View style={[styles.band, fillsBand && styles.filledBand]}>
      <View style={[styles.row, !fillsBand && styles.column]}>
        {actions
          .filter((action) => action !== 'diagnostic')
          .map((action) => button(action, [styles.button, fillsBand && styles.filling]))}
      </View>
      {actions.includes('diagnostic') && button('diagnostic', styles.column)}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: BAND_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 15,
    backgroundColor: white,
    ...shadowsTop.lvl3,
    // Android casts no shadow upwards.
    ...(Platform.OS === 'android' && { borderTopWidth: 1, borderTopColor: darkGrey100 }),
  },
  filledBand: { padding: 0 },
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  column: { width: '100%', maxWidth: MOBILE_COLUMN_WIDTH },
  // As wide as its text at least: what has no room beside another goes below it.
  button: { flexGrow: 1 },
  filling: { height: BAND_HEIGHT, borderRadius: 0 },
  date: { fontSize: 17, lineHeight: 22, fontWeight: 'bold' },
});
