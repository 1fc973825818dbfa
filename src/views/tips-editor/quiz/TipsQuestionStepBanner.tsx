/*
 * Draws the heading band of a question step: a small step label, a title and, if there is one, a
 * further text.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300, neutral00 } from '#/views/components/theme/palette';

type Props = { infoLabel: string; title: string; additionalInformation?: string };

/**
 * An empty additional text yields null rather than the string itself, because React Native doesn't
 * accept bare strings inside a View.
 */
export function TipsQuestionStepBanner({ infoLabel, title, additionalInformation }: Props) {
  return (
    <View style={styles.band}>
      <Text style={styles.step}>{infoLabel}</Text>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {additionalInformation ? <Text style={styles.information}>{additionalInformation}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 4, paddingHorizontal: 20, paddingVertical: 16, backgroundColor: neutral00 },
  step: { fontSize: 12, letterSpacing: 0.5, color: darkGrey300 },
  title: { fontSize: 20, fontWeight: 'bold', color: bodyText },
  information: { marginTop: 4, fontSize: 16, lineHeight: 22, color: bodyText },
});
