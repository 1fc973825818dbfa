import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';

export const ITEM_HEIGHT = 20;

type Props = {
  value: string;
  label: string;
  isActive: boolean;
  mainColor: string;
  onPress: (value: string) => void;
  style?: StyleProp<ViewStyle>;
};

export function LessonTabButton({ value, label, isActive, mainColor, onPress, style }: Props) {
  return (
    <Tab
      isActive={isActive}
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={() => onPress(value)}
      style={[styles.tab, style]}
    >
      <Text style={[styles.label, { color: isActive ? mainColor : darkGrey300 }]}>{label}</Text>
    </Tab>
  );
}

const styles = StyleSheet.create({
  tab: { height: ITEM_HEIGHT, justifyContent: 'flex-start' },
  label: { fontSize: 14, lineHeight: 16, fontWeight: '600' },
});
