import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getNbDiscussions } from '#/models/discussions/posts';
import { selectCommentFromContentId } from '#/models/discussions/selectors';
import type { Id } from '#/models/types';
import { goToDiscussionListLessonSession } from '#/navigation/actions/discussions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { MessageIcon } from '#/views/components/icons/MessageIcon';
import { CountBadge } from '#/views/components/page/CountBadge';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useJoinDiscussionRoom } from '#/views/feed/discussions/roomHooks';

type Props = { lessonSessionId: Id; design: Design; size?: number; containerStyle?: StyleProp<ViewStyle> };

export function LiveSessionChatButton({ lessonSessionId, design, size = 40, containerStyle }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const total = useAppSelector((state) =>
    getNbDiscussions(selectCommentFromContentId(state, lessonSessionId, '_lessonSessionId')),
  );
  useJoinDiscussionRoom({ contentIdKey: '_lessonSessionId', contentId: lessonSessionId });
  const half = size / 2;

  return (
    <Touchable
      aria-label={t('global-user:accessibilityLabel.discussions', { total })}
      hitSlop={10}
      onPress={() => dispatch(goToDiscussionListLessonSession({ _lessonSessionId: lessonSessionId }))}
      style={[styles.disc, { width: size, height: size, backgroundColor: design.mainColor }, containerStyle]}
    >
      <MessageIcon fill={white} style={{ width: half, height: half }} />
      <CountBadge
        number={total}
        color={white}
        textColor={design.mainColor}
        style={[styles.badge, { top: -size / 6, left: size / 1.6, minWidth: half, height: half }]}
        textStyle={{ fontSize: 2 + size / 4 }}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 40, ...focusRingApart },
  badge: { position: 'absolute', width: 'auto', paddingHorizontal: 3, borderRadius: 40, ...elevationStyles.lvl2 },
});
