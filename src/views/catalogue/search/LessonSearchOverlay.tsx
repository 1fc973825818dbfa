import ScanQrCode from 'lucide-react-native/icons/scan-qr-code';
import { useEffect, useState } from 'react';
import { Animated, Easing, Keyboard, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { headerHeight } from '#/models/app-context/screenClasses';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Category } from '#/models/categories/category';
import { getCategoriesInLessonsAndTips } from '#/models/categories/usedCategories';
import type { Design } from '#/models/design/design';
import { createNumberArray } from '#/models/helpers/numbers';
import { goToScanner } from '#/navigation/actions/drawer';
import { goToLessonSearch, goToStartLesson, goToViewTip } from '#/navigation/actions/pages';
import { hideSearch } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { SearchField } from '#/views/components/search/SearchField';
import { clipped } from '#/views/components/theme/clipped';
import { black, inactive, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CategoryItem } from '../categories/CategoryItem';
import { LessonSearchResults } from './LessonSearchResults';
import { useLessonSearchQuery } from './useLessonSearchQuery';

const PANEL_HEIGHT = 125;
/** Lets the keyboard go before the camera comes. */
const SCAN_DELAY_MS = 200;

const ScanIcon = lineIcon(ScanQrCode);

/** The quick search: it drops down under the header, and finds what the device holds as the learner types. */
export function LessonSearchOverlay() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const [searchText, setSearchText] = useState('');
  const [selectedCategory, setSelectedCategory] = useState<Category>();
  const { height, translateX, opacity } = useOpening();
  useLessonSearchQuery({ searchText });

  const close = () => dispatch(hideSearch());
  const leaveFor = (destination: Thunk) => {
    close();
    dispatch(destination);
  };
  const scan = () => {
    close();
    Keyboard.dismiss();
    setTimeout(() => dispatch(goToScanner()), SCAN_DELAY_MS);
  };

  return (
    <ModalLayer label={t('global-user:search.search')} onBack={close} style={styles.layer}>
      <Animated.View style={[styles.panel, { height }]}>
        <Animated.View style={{ transform: [{ translateX }] }}>
          <View style={styles.fieldRow}>
            <SearchField
              autoFocus
              value={searchText}
              onChange={setSearchText}
              onReset={() => setSearchText('')}
              onSubmit={() => leaveFor(goToLessonSearch(searchText))}
              style={styles.field}
            />
            {Platform.OS !== 'web' && (
              <RoundedButton
                look="primary"
                Icon={ScanIcon}
                text={t('global-user:search.searchByScan')}
                onPress={scan}
                iconStyle={styles.scanIcon}
                btnStyle={styles.scan}
              />
            )}
          </View>
          <CategoryStrip design={design} selected={selectedCategory} onChange={setSelectedCategory} />
        </Animated.View>
      </Animated.View>
      <View style={styles.below}>
        {searchText || selectedCategory ? (
          <LessonSearchResults
            {...{ searchText, design }}
            category={selectedCategory}
            onLessonPress={({ _id }) => leaveFor(goToStartLesson(_id))}
            onTipPress={({ cid }) => leaveFor(goToViewTip(cid))}
          />
        ) : (
          <Backdrop opacity={opacity} onPress={close} style={styles.backdrop} />
        )}
      </View>
    </ModalLayer>
  );
}

type StripProps = {
  design: Design;
  selected: Category | undefined;
  onChange: (category: Category | undefined) => void;
};

function CategoryStrip({ design, selected, onChange }: StripProps) {
  const categories = useAppSelector(getCategoriesInLessonsAndTips);
  const columns = createNumberArray(Math.ceil(categories.length / 2)).map((index) =>
    categories.slice(2 * index, 2 * index + 2),
  );
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {columns.map((column) => (
        <View key={column[0]?._id} style={styles.column}>
          {column.map((category) => {
            const isSelected = category._id === selected?._id;
            return (
              <CategoryItem
                key={category._id}
                {...{ category, design, isSelected }}
                textColor={isSelected ? design.mainColor : undefined}
                onPress={() => onChange(isSelected ? undefined : category)}
                style={styles.chip}
              />
            );
          })}
        </View>
      ))}
    </ScrollView>
  );
}

/** The panel grows; then its content slides in while the page darkens. */
function useOpening() {
  const windowWidth = useAppSelector((state) => getWindowDimensions(state).width);
  const height = useAnimationValue(0);
  const translateX = useAnimationValue(windowWidth);
  const opacity = useAnimationValue(0);

  useEffect(() => {
    const useNativeDriver = NATIVE_DRIVER;
    const opening = Animated.sequence([
      Animated.timing(height, {
        toValue: PANEL_HEIGHT,
        duration: 125,
        easing: Easing.in(Easing.quad),
        useNativeDriver: false,
      }),
      Animated.parallel(
        [
          Animated.spring(translateX, { toValue: 0, overshootClamping: true, useNativeDriver }),
          Animated.timing(opacity, { toValue: 0.7, duration: 100, useNativeDriver }),
        ],
        // The first letter takes the dark page away, which ends its part.
        { stopTogether: false },
      ),
    ]);
    opening.start();
    return () => opening.stop();
  }, [height, translateX, opacity]);

  return { height, translateX, opacity };
}

const styles = StyleSheet.create({
  // A little higher than the header ends, to cover its row of tabs whole.
  layer: { top: headerHeight - 6 },
  panel: { ...clipped, backgroundColor: white },
  fieldRow: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10 },
  field: { flex: 1, width: 'auto' },
  scan: { paddingHorizontal: 14, borderRadius: 5 },
  scanIcon: { width: 20, height: 20 },
  strip: { height: 75, borderTopWidth: 1, borderBottomWidth: 1, borderColor: inactive },
  column: { paddingTop: 6 },
  chip: { height: 30 },
  below: { flex: 1 },
  backdrop: { backgroundColor: black },
});
