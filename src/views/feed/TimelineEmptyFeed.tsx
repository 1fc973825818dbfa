/*
 * Tells the reader that a feed has nothing to show, with a text above a drawing of blank cards.
 * The group picks the wording, and the right to post only adds a description below the title. When
 * to show it is up to the caller. The drawing is decoration and is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import type { UserGroup } from '#/models/user/userGroup';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, darkGrey400, darkGrey500, lightGrey100, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * The right to post counts on the main feed as well, where `currentGroup` is undefined.
 */
type Props = { currentGroup: UserGroup | undefined; postInCommunityAllowed: boolean };

export function TimelineEmptyFeed({ currentGroup, postInCommunityAllowed }: Props) {
  const t = useTranslation();
  // Both texts hang on this one key, so each variant needs a `title` and a `description` in the
  // translations.
  const message = currentGroup ? 'emptyFluxMessageInGroup' : 'emptyFluxMessage';
  return (
    <View style={styles.root}>
      <Text style={styles.title}>
        {t(`global-user:timelineWidgets.${message}.title`, { groupName: currentGroup?.title })}
      </Text>
      {postInCommunityAllowed && (
        <Text style={styles.description}>{t(`global-user:timelineWidgets.${message}.description`)}</Text>
      )}
      <View aria-hidden style={styles.box}>
        <BlankCards />
      </View>
    </View>
  );
}

/**
 * Later shapes cover earlier ones, so the order matters: the grey card reaches from y 6 to 46, and
 * the white one drawn over it from y 28 leaves only its upper 22 visible.
 */
function BlankCards() {
  const { mainColor } = useDesign();
  return (
    <Svg width={200} height={172}>
      <Rect x={24} y={6} width={152} height={40} rx={10} fill={lightGrey100} />
      <Rect x={6} y={28} width={188} height={136} rx={12} fill={white} stroke={darkGrey100} strokeWidth={2} />
      <Circle cx={34} cy={56} r={13} fill={mainColor} />
      <Rect x={56} y={46} width={84} height={8} rx={4} fill={mainColor} opacity={0.5} />
      <Rect x={56} y={60} width={48} height={6} rx={3} fill={darkGrey100} />
      <Rect
        x={22}
        y={82}
        width={156}
        height={66}
        rx={8}
        fill="none"
        stroke={darkGrey100}
        strokeWidth={2}
        strokeDasharray="6 6"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: 12, paddingHorizontal: 30, paddingTop: 10 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  description: { fontSize: 15, textAlign: 'center', color: darkGrey400 },
  box: { marginTop: 12, padding: 20, borderRadius: 16, backgroundColor: white, ...elevationStyles.lvl2 },
});
