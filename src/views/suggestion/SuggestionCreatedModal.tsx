/*
 * Card that confirms a created suggestion and offers two ways on, another question or the home
 * page. It has no open or closed state: a button calls its callback, and the card goes when the
 * parent stops rendering it.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { black, bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * Made once, outside the component. Made during a render it would be a new component type each
 * time, and React would mount the icon anew.
 */
const CreatedIcon = lineIcon(CircleCheck, { strokeWidth: 1.25 });

/** Only its two buttons close it: it swallows the back button. */
export function SuggestionCreatedModal({ onNewQuestion, onHome }: { onNewQuestion: () => void; onHome: () => void }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const transition = useModalTransition(RISING_CARD);
  // Serves twice, as the visible heading and as the card's label.
  const title = t('global-user:contentSuggest.created');

  // The card may take 96% of the height at most, so its content scrolls. Without that, a low
  // window could cut off the buttons, which are the only way out.
  return (
    <RisingCard label={title} transition={transition} style={styles.card}>
      <ScrollView>
        <View style={[styles.band, { backgroundColor: mainColor }]}>
          <CreatedIcon fill={mainColorText} style={styles.icon} />
        </View>
        <View style={styles.body}>
          <Text style={[styles.title, { color: mainColor }]}>{title}</Text>
          <Text style={styles.text}>{t('global-user:contentSuggest.createdContinueMessage')}</Text>
          <RoundedButton
            look="primary"
            size="medium"
            text={t('global-user:contentSuggest.createNewQuizz')}
            btnStyle={styles.button}
            onPress={onNewQuestion}
          />
          <RoundedButton
            size="medium"
            text={t('global-user:contentSuggest.backToHome')}
            bgColor={black}
            textColor={white}
            btnStyle={styles.button}
            onPress={onHome}
          />
        </View>
      </ScrollView>
    </RisingCard>
  );
}

/**
 * At its full width of 350 the card leaves 310 between the body's paddings of 20, enough for
 * buttons of at least 240. They fit down to a card width of 280.
 */
const styles = StyleSheet.create({
  card: { maxWidth: 350, maxHeight: '96%' },
  band: { alignItems: 'center', padding: 16 },
  icon: { width: 65, height: 65 },
  body: { alignItems: 'center', gap: 14, padding: 20 },
  title: { fontSize: 18, textAlign: 'center' },
  text: { fontSize: 15, textAlign: 'center', color: bodyText },
  button: { minWidth: 240 },
});
