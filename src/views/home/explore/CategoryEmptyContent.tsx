/*
 * Stands in for the category list when it has no cards: a white box with a drawing, a title and a
 * description. The message is wrapped in `UnlessMissing` with the lessons and the categories as
 * its needs, since an empty list means little without them.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import type { IconProps } from '#/views/components/icons/icon';
import { IconBox } from '#/views/components/icons/icon';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, darkGrey200, white } from '#/views/components/theme/palette';

export function CategoryEmptyContent() {
  const t = useTranslation();
  return (
    <View style={styles.box}>
      <UnlessMissing needs={['lessons', 'categories']}>
        <ErrorContent
          Illustration={EmptyShelf}
          title={t('global-user:category.emptyContent')}
          text={t('global-user:category.emptyContentDescription')}
          imageStyle={styles.picture}
          style={styles.content}
        />
      </UnlessMissing>
    </View>
  );
}

/**
 * Takes its main colour from `fill`, and paints in order, later shapes over earlier ones. The lens
 * has to follow the sheet: its white inside covers the sheet's lower right part, and the cross is
 * then drawn on top.
 */
function EmptyShelf({ fill, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 240 252">
        <Circle cx={120} cy={126} r={112} fill={fill} opacity={0.06} />
        <Rect x={58} y={52} width={108} height={140} rx={10} fill={white} stroke={darkGrey100} strokeWidth={3} />
        <Path d="M78 82h68M78 104h48M78 126h28" stroke={darkGrey100} strokeWidth={8} strokeLinecap="round" />
        <Circle cx={148} cy={156} r={32} fill={white} stroke={fill} strokeWidth={8} />
        <Path d="m172 180 24 24" stroke={fill} strokeWidth={12} strokeLinecap="round" />
        <Path d="m138 146 20 20m0-20-20 20" stroke={darkGrey200} strokeWidth={6} strokeLinecap="round" />
      </Svg>
    </IconBox>
  );
}

/**
 * The picture has the same size as the drawing's view box, 240 by 252, so one unit of the drawing
 * is one unit on screen.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 150,
    justifyContent: 'center',
    padding: 20,
    borderRadius: 4,
    backgroundColor: white,
    ...elevationStyles.lvl2,
  },
  content: { maxWidth: 290, paddingVertical: 20 },
  picture: { width: 240, height: 252 },
});
