/*
 * Lists categories as rows, each with its name on the left half and its progress bar on the right
 * half. The caller chooses which entries come in and in what order; nothing is sorted or cut here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { JoinedCategoryProgression } from '#/models/profile/profilePage';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { labelText } from '#/views/components/theme/palette';
import { BadgeCategoryProgressionBar } from './BadgeCategoryProgressionBar';

type Props = {
  /**
   * Undefined and empty are treated alike: the component then renders nothing.
   */
  categoryProgressionList: readonly JoinedCategoryProgression[] | undefined;
  design: Design;
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

/**
 * `props` holds what is left after the named ones, which is the three optional styles.
 */
export function CategoryProgressionList({ categoryProgressionList: entries, design, title, ...props }: Props) {
  // Returns before the title is drawn, so no heading stands above an empty list.
  if (!entries?.length) return null;
  // The visible name is hidden from screen readers because the bar carries the same text as its
  // label. A missing name becomes an empty string there, which keeps the label defined and so
  // keeps the percentage from appearing.
  return (
    <View style={props.containerStyle}>
      {!!title && (
        <SectionTitle
          title={title}
          barColor={design.mainColor}
          titleStyle={styles.title}
          containerStyle={styles.header}
        />
      )}
      <View style={props.contentContainerStyle}>
        {entries.map((entry) => (
          <View key={entry._categoryId} style={[styles.row, props.itemStyle]}>
            <Text aria-hidden numberOfLines={2} style={styles.name}>
              {entry.category.name}
            </Text>
            <BadgeCategoryProgressionBar
              categoryProgression={entry}
              design={design}
              label={entry.category.name ?? ''}
              style={styles.bar}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  title: { fontSize: 18 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { width: '50%', paddingRight: 8, fontSize: 15, color: labelText },
  bar: { width: '50%' },
});
