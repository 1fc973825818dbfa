/*
 * Draws a small white pill with an icon and a label that leads back. Both take the design's main
 * colour, and the caller can replace either of them.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { hitslop } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * Made once, outside the component: a new component type on each render would make React mount the
 * icon again every time.
 */
const BackArrow = lineIcon(ArrowLeft);

type Props = { linkLabel?: string; LinkIcon?: IconComponent; onPress: () => void };

export function PreviousLink({ linkLabel, LinkIcon = BackArrow, onPress }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // The handler goes through `useOwnPress` first, so `onPress` is not attached to the touchable
  // directly.
  const press = useOwnPress(onPress);
  return (
    <Touchable hitSlop={hitslop} onPress={press} style={styles.pill}>
      <LinkIcon fill={mainColor} style={styles.icon} />
      <Text style={{ color: mainColor }}>{linkLabel ?? t('global-user:prev')}</Text>
    </Touchable>
  );
}

/**
 * The radius of 12 is just over half the height of 23, which makes the ends fully round. Change
 * the two together.
 */
const styles = StyleSheet.create({
  pill: {
    height: 23,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: white,
  },
  icon: { width: 15, height: 15 },
});
