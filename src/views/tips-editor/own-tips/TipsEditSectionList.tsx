/*
 * Turns the tips into one flat list in which section headers and tips are both rows. Each section
 * picks its own tips from the same input, and the rows then follow the order of the sections. The
 * mode decides which sections take part, while presses and the selection belong to the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { pageBackground } from '#/views/components/theme/palette';
import { DRAFT_SECTION, OWN_TIPS_SECTIONS, type OwnTipsSection } from './ownTipsSections';
import { TipsHorizontalEditItem } from './TipsHorizontalEditItem';

type Props = {
  tips: readonly Tip[];
  onItemPress: (tip: Tip) => void;
  /** Of a draft: no other tip responds to it. */
  onItemLongPress: (tip: Tip) => void;
  /** Only the drafts are shown, to be chosen. */
  isInEditMode: boolean;
  /** Their `cid`s. */
  selectedItems: ReadonlySet<string>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * A row without `tip` is a section header. `isFirst` matters only for tips, where it removes the
 * gap above the first one.
 */
type Row = { readonly section: OwnTipsSection; readonly tip?: Tip; readonly isFirst: boolean };

export function TipsEditSectionList(props: Props) {
  const { tips, onItemPress, onItemLongPress, isInEditMode, selectedItems, contentContainerStyle } = props;
  const sections = isInEditMode ? [DRAFT_SECTION] : OWN_TIPS_SECTIONS;
  // Two drafts and one refused tip give five rows: header, draft, draft, header, refused tip.
  // Empty sections vanish while browsing, but during selection the draft header stays even with no
  // drafts.
  const rows = sections.flatMap((section): Row[] => {
    const own = section.select(tips);
    if (own.length === 0 && !isInEditMode) return [];
    return [{ section, isFirst: true }, ...own.map((tip, index) => ({ section, tip, isFirst: index === 0 }))];
  });

  // Keys are a tip's `cid` or a header's `labelKey`, so a tip must not be picked by two sections,
  // or two rows would share a key. Only drafts get the long press, which is what keeps other tips
  // out of the selection.
  return (
    <UniversalFlatlist
      data={rows}
      keyExtractor={({ section, tip }) => tip?.cid ?? section.labelKey}
      renderItem={({ item: { section, tip, isFirst }, index }) =>
        tip ? (
          <TipsHorizontalEditItem
            tip={tip}
            showMetrics={!section.isDraft}
            isInEditMode={isInEditMode}
            isSelected={selectedItems.has(tip.cid)}
            onPress={onItemPress}
            onLongPress={section.isDraft ? onItemLongPress : undefined}
            style={!isFirst && styles.following}
          />
        ) : (
          <SectionHeader section={section} style={index > 0 && styles.nextSection} />
        )
      }
      style={styles.list}
      contentContainerStyle={contentContainerStyle}
    />
  );
}

function SectionHeader({ section, style }: { section: OwnTipsSection; style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  return (
    <View style={[styles.band, style]}>
      <Text role="heading" style={[styles.label, { color: section.color }]}>
        {t(section.labelKey)}
      </Text>
    </View>
  );
}

/**
 * The header's bottom margin of 10 already separates the first tip, so only later tips add 8
 * above. Likewise, only headers after the first row get the 20 of `nextSection`.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  band: { marginBottom: 10, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: pageBackground },
  nextSection: { marginTop: 20 },
  label: { fontSize: 15, fontWeight: 'bold' },
  following: { marginTop: 8 },
});
