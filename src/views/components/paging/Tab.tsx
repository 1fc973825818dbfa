import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { useDesign } from '../theme/useDesign';

/** One of a row of tabs, underlined while it is shown. The row itself is a view with the role `tablist`. */
export function Tab({ isActive, style, ...props }: TouchableProps & { isActive: boolean }) {
  const { mainColor } = useDesign();
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
      {...props}
      style={[styles.tab, style, isActive && { borderColor: mainColor }]}
    />
  );
}

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
    outlineOffset: -2,
  },
});
