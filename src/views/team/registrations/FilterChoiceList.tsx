import { StyleSheet } from 'react-native';
import type { FilterChoice } from '#/models/manager/registrationFilters';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Choosing = { selectedItemId?: string; onPress: (value: string) => void };

export function FilterChoiceList({ items, ...choosing }: Choosing & { items: readonly FilterChoice[] }) {
  return (
    <UniversalFlatlist
      data={items}
      keyExtractor={({ value }) => value}
      renderItem={({ item }) => <RegistrationsFilterCell item={item} {...choosing} />}
    />
  );
}

function RegistrationsFilterCell({ item, selectedItemId, onPress }: Choosing & { item: FilterChoice }) {
  const { mainColor, mainColorText } = useDesign();
  const isSelected = item.value === selectedItemId;
  return (
    <Touchable
      {...toggleState(isSelected)}
      onPress={() => onPress(item.value)}
      style={[styles.cell, isSelected && { backgroundColor: mainColor }]}
    >
      <Text numberOfLines={1} style={[styles.label, isSelected && { color: mainColorText }]}>
        {item.label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { height: 40, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 15, outlineOffset: -2 },
  label: { fontSize: 15, color: darkGrey500 },
});
