/*
 * Draws one lesson with a user's result in it: picture, title, a line of status and one or more
 * round marks. The flags of the lesson's statistics are first turned into a list of mark names,
 * and each name then gives the icon, the colours and the spoken label. The status line is worked
 * out apart from the marks, from whether the lesson is under way and from the best rate.
 */
import CircleDashed from 'lucide-react-native/icons/circle-dashed';
import Hourglass from 'lucide-react-native/icons/hourglass';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { useTranslation } from '#/i18n/useTranslation';
import { getLessonImage } from '#/models/lessons/lessonFields';
import type { LessonStats } from '#/models/manager/managedUser';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { black, darkGrey300, darkGrey500, divider, neutral00, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { formatRate } from '../formatRate';
import { CheckIcon, RateIcon } from '../teamIcons';

const CrossIcon = lineIcon(X, { strokeWidth: 3 });

/**
 * The keys are the mark names computed below and also end the names of the spoken labels, so a new
 * mark needs an entry here and a translation. The icons are built once, as components made during
 * a render would be remounted each time.
 */
const MARKS = {
  ongoing: { Icon: lineIcon(Hourglass), fill: black, background: neutral00 },
  succeeded: { Icon: CheckIcon, fill: white, background: colors.positive },
  failed: { Icon: CrossIcon, fill: white, background: colors.danger },
  notStarted: { Icon: lineIcon(CircleDashed), fill: black, background: neutral00 },
};

export function ManagerUserLessonItem({ item, bottomBorder }: { item: LessonStats; bottomBorder?: boolean }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const { started, completed, succeeded, maxSuccessRate: rate } = item;
  const isOngoing = started && !completed;
  // More than one mark can apply. Started, not completed, yet succeeded gives ongoing and
  // succeeded side by side; started, completed and not succeeded gives failed alone. The filter
  // drops the falsy entries, so what remains can serve as a key of the table above.
  const marks = (
    [
      isOngoing && 'ongoing',
      started && succeeded && 'succeeded',
      completed && !succeeded && 'failed',
      !started && 'notStarted',
    ] as const
  ).filter((mark) => !!mark);

  // A lesson under way shows words in place of a rate, and no rate icon. Otherwise the formatted
  // rate appears, followed by its caption only if it is a number: a rate of 0 keeps the caption, a
  // missing one goes without.
  return (
    // Focusable, so that the keyboard can scroll a list without buttons.
    <View accessible tabIndex={0} style={styles.row}>
      <CachedImage
        url={getLessonImage(item, 'mobile')}
        placeHolderImage={defaultLessonPicture}
        style={styles.picture}
      />
      <View style={[styles.body, bottomBorder && styles.bordered]}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
          <View style={styles.status}>
            {!isOngoing && <RateIcon fill={mainColor} style={styles.icon} />}
            <Text style={styles.statusText}>
              {isOngoing ? t('global-user:team.users.ongoingLesson') : formatRate(rate)}
              {!isOngoing && typeof rate === 'number' && ` ${t('global-user:team.users.successRate')}`}
            </Text>
          </View>
        </View>
        {marks.map((mark) => {
          const { Icon, fill, background } = MARKS[mark];
          // The icon and its colour say nothing to a screen reader, so the mark is exposed as an
          // image with this text.
          const label = t(`global-user:accessibilityLabel.lessonResult.${mark}`);
          return (
            <View key={mark} role="img" aria-label={label} style={[styles.mark, { backgroundColor: background }]}>
              <Icon fill={fill} style={styles.icon} />
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The divider belongs to the body, not the row, so it starts to the right of the picture. A mark
 * is 15 + 2 * 6 = 27 across, and a radius of 14, over half of that, makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, outlineOffset: -2 },
  picture: { width: 48, height: 48, borderRadius: 6 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 68, paddingVertical: 8 },
  bordered: { borderBottomWidth: 1, borderColor: divider },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, color: darkGrey500 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  statusText: { flexShrink: 1, fontSize: 12, color: darkGrey300 },
  icon: { width: 15, height: 15 },
  mark: { padding: 6, borderRadius: 14 },
});
