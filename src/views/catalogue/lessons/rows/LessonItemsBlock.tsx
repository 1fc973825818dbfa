import Maximize from 'lucide-react-native/icons/maximize-2';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { newNeutral50 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import type { LessonPressHandler } from '../useOpenLesson';
import { LessonItem } from './LessonItem';

type Props = {
  lessons: Lessons | undefined;
  title?: string;
  additionalText?: string;
  mainColor?: string;
  design?: Design;
  maxNbrOfItems?: number;
  onShowMorePress?: () => void;
  hideShowMore?: boolean;
  hideExpandButton?: boolean;
  onItemPress?: LessonPressHandler;
  showLessonType?: boolean;
  noBottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
};

const ExpandIcon = lineIcon(Maximize);

/** A few lesson rows under a title. It is no virtualised list: bound it with `maxNbrOfItems`. */
export function LessonItemsBlock(props: Props) {
  const { lessons, title, onShowMorePress, hideShowMore } = props;
  const activities = useAppSelector(getLessonsActivities);
  const storeDesign = useDesign();
  if (!lessons?.length) return null;

  const mainColor = props.mainColor || (props.design ?? storeDesign).mainColor;
  const shown = lessons.slice(0, props.maxNbrOfItems);
  const remaining = lessons.length - shown.length;
  const showsExpandIcon = !props.hideExpandButton && (!onShowMorePress || hideShowMore);

  return (
    <View style={props.style}>
      {title ? (
        <View style={[styles.header, props.titleContainerStyle]}>
          <TitleWithShowMore
            title={title}
            additionalText={props.additionalText}
            barColor={mainColor}
            showMoreBtnTextColor={mainColor}
            onShowMorePress={onShowMorePress}
            hideShowMore={hideShowMore || remaining === 0}
            nbrOfRemainingItems={remaining}
            containerStyle={styles.title}
          />
          {showsExpandIcon && <ExpandIcon fill={newNeutral50} style={styles.expand} />}
        </View>
      ) : null}
      <View style={props.contentContainerStyle}>
        {shown.map((lesson) => (
          <LessonItem
            key={lesson._id}
            lesson={lesson}
            lessonActivity={getLessonActivity(activities, lesson._id)}
            mainColor={mainColor}
            showLessonType={props.showLessonType}
            bottomBorder={!props.noBottomBorder}
            style={props.itemStyle}
            onPress={props.onItemPress}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 10 },
  title: { flex: 1 },
  expand: { width: 16, height: 16 },
});
