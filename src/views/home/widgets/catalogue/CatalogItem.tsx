import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import { selectNbrOfContentInCategory } from '#/models/categories/usedCategories';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { CategoryImage, getCategoryPictureUrl } from '#/views/catalogue/categories/CategoryImage';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, lightGrey, white } from '#/views/components/theme/palette';

type Props = HoverProps & {
  category: Category;
  isLarge: boolean;
  color: string;
  textColor: string;
  onPress: (categoryId: Id) => void;
};

export const CatalogItem = withHoverEvent(Tile);

function Tile({ category, isLarge, color, textColor, isHover, onPress }: Props) {
  const t = useTranslation();
  const nbrOfContent = useAppSelector((state) => selectNbrOfContentInCategory(state, category));
  const hover = useBackgroundAnimation({ trigger: isHover, from: white, to: lightGrey });
  const sizes = isLarge ? largeSizes : smallSizes;
  return (
    <Touchable onPress={() => onPress(category._id)}>
      <Animated.View style={[styles.row, sizes.row, hover]}>
        <View style={[styles.square, sizes.square, { backgroundColor: color }]}>
          <CategoryImage
            category={category}
            color={textColor}
            style={getCategoryPictureUrl(category) ? sizes.square : sizes.icon}
          />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {category.name}
          </Text>
          <Text
            numberOfLines={1}
            style={styles.count}
          >{`${nbrOfContent} ${t('global-user:content', { count: nbrOfContent })}`}</Text>
        </View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 4, borderRadius: 8, ...elevationStyles.lvl2 },
  square: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: 'bold', color: darkGrey500 },
  count: { fontSize: 14, color: darkGrey300 },
});

const smallSizes = StyleSheet.create({
  row: { gap: 8 },
  square: { width: 54, height: 54 },
  icon: { width: 32, height: 32 },
});

const largeSizes = StyleSheet.create({
  row: { gap: 10 },
  square: { width: 80, height: 80 },
  icon: { width: 40, height: 40 },
});
