/*
 * Stacks a title row with a clear button, the category chooser and the remaining filters in one
 * card. The sections get the same filterKey and reach the stored filters through it, so clearing
 * here also updates them. The clear button is disabled while no filter is set.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { DESKTOP_CONTAINER_RADIUS } from '#/views/components/page/desktopConstants';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, neutral20, newNeutral100, white } from '#/views/components/theme/palette';
import type { FilterProps } from './filterProps';
import { Button } from './sidebar/Button';
import { CategoryChooserWithFilterKey } from './sidebar/CategoryChooserWithFilterKey';
import { ContentFiltersWithKey } from './sidebar/ContentFiltersWithKey';
import { useFilters } from './useFilters';

/** The filters of a list, beside it on a desktop. */
export function FiltersSidebar({ hideCategory, ...options }: FilterProps & { hideSocialFilter?: boolean }) {
  const { filterKey, design } = options;
  const t = useTranslation();
  const { count, reset } = useFilters(filterKey);
  return (
    <View role="group" aria-label={t('global-user:filters')} style={styles.card}>
      <View style={styles.top}>
        <Text role="heading" style={styles.title}>
          {t('global-user:filters')}
        </Text>
        <ClearButton design={design} disabled={count === 0} onPress={reset} />
      </View>
      {!hideCategory && (
        <CategoryChooserWithFilterKey filterKey={filterKey} design={design} style={styles.categories} />
      )}
      <ContentFiltersWithKey {...options} />
    </View>
  );
}

/**
 * Wrapped once at module level: wrapping during a render would create a new component type each
 * time and remount the button. ClearAll is a hoisted function declaration, so it can be used above
 * its definition.
 */
const ClearButton = withHoverEvent(ClearAll);

/**
 * design and isHover stay here, and whatever else the hover wrapper passes reaches Button through
 * the spread.
 */
function ClearAll({
  design,
  isHover,
  ...button
}: HoverProps & { design: Design; disabled: boolean; onPress: () => void }) {
  const t = useTranslation();
  // Applies only while the button is enabled, as the disabled grey below wins over hover.
  const activeColor = isHover ? design.mainColor : newNeutral100;
  return (
    <Button
      {...button}
      label={t('global-user:clearAll')}
      labelStyle={{ color: button.disabled ? neutral20 : activeColor }}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { fontSize: 24, fontWeight: 'bold', color: bodyText },
  categories: { maxHeight: 290 },
});
