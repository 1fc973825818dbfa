import { StyleSheet } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

/** A line between the logo and a step's field. It takes no room of the step's own. */
export function StepHeading({ children }: { children: string }) {
  return (
    <Text role="heading" numberOfLines={1} style={styles.heading}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginTop: -46,
    marginBottom: 18,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '600',
    textAlign: 'center',
    color: white,
  },
});
