import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import { goBack } from '#/navigation/navigationService';
import { LessonActionBtn } from '#/views/catalogue/lessons/actions/LessonActionBtn';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartInfoLines } from '../info/LessonStartInfoLines';
import {
  LARGE_CONTENT_MARGIN_RIGHT,
  LARGE_CONTENT_PADDING_RIGHT,
  LARGE_CONTENT_VERTICAL_PADDING,
  LARGE_FULL_WIDTH,
  LARGE_SESSION_FULL_WIDTH,
} from '../layoutConstants';
import type { LessonStartProps } from '../useLessonStartProps';

type Props = LessonStartProps & {
  /** Takes the room of the side card too. */
  isExpanded: boolean;
};

export function LessonStartLargeHeader(props: Props) {
  const { design, lesson, canShowActionBtn, isExpanded } = props;
  const t = useTranslation();
  const back = t('global-user:prev');

  return (
    <View style={[styles.band, { backgroundColor: alpha(design.mainColor, 0.12) }]}>
      {lesson && (
        <View style={isExpanded ? styles.expanded : styles.besideCard}>
          <View style={styles.info}>
            <Text role="heading" numberOfLines={2} style={[styles.title, canShowActionBtn && styles.besideMenu]}>
              {lesson.title}
            </Text>
            <LessonStartInfoLines {...props} lesson={lesson} lessonSession={props.nextSession} />
            {canShowActionBtn && (
              <LessonActionBtn
                design={design}
                lesson={lesson}
                btnColor={design.mainColor}
                btnIconColor={design.mainColorText}
                btnStyle={elevationStyles.lvl2}
                containerStyle={styles.menu}
              />
            )}
          </View>
        </View>
      )}
      {props.canGoOutOfCapsule && (
        <AccessibleTouchable
          aria-label={back}
          accessibilityHint={back}
          onPress={goBack}
          customWrapperStyle={styles.close}
        >
          <CloseIcon fill={darkGrey500} style={styles.closeIcon} />
        </AccessibleTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    width: '100%',
    minHeight: 120,
    alignItems: 'center',
    paddingTop: LARGE_CONTENT_VERTICAL_PADDING,
    paddingBottom: 20,
    // The menu drops down over the content.
    zIndex: 1,
  },
  besideCard: { width: LARGE_FULL_WIDTH, paddingRight: LARGE_CONTENT_MARGIN_RIGHT + LARGE_CONTENT_PADDING_RIGHT },
  expanded: { width: LARGE_SESSION_FULL_WIDTH, paddingRight: LARGE_CONTENT_PADDING_RIGHT },
  info: { gap: 14 },
  title: { fontSize: 24, lineHeight: 30, fontWeight: 'bold', color: darkGrey500 },
  besideMenu: { paddingRight: 35 },
  menu: { paddingTop: 5 },
  close: { position: 'absolute', top: 4, right: 4, alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: 20, height: 20 },
});
